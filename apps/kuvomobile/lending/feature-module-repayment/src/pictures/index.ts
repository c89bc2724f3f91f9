import { PSEMiniLogoImage } from '@kuvo/ui-components'

/** The pictures of lending's screens, each read when it is first shown. */
export const LendingPictures = {
  get KuvoMiniLogoImage(): number {
    return require('./payment-methods/kuvo-mini-logo.png')
  },
  get CorresponsalMiniLogoImage(): number {
    return require('./payment-methods/corresponsal-mini-logo.png')
  },
  get NequiMiniLogoImage(): number {
    return require('./payment-methods/nequi-mini-logo.png')
  },
  get PSEMiniLogoImage(): number {
    return PSEMiniLogoImage
  },
  /** For a bank without a picture of its own. */
  get BankIconImage(): number {
    return require('./payment-methods/bank.png')
  },
  /** For a store without a logo. */
  get DefaultAllyLogoImage(): number {
    return require('./allies/default-ally-logo.png')
  },
  get PremiumBgHorizontal(): number {
    return require('./premium/lending_premium_bg.png')
  },
}
