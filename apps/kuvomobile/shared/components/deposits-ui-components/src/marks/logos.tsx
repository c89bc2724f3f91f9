import { Image, type ImageProps } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'
import { BankImages } from './BankImages'

/** The mark of the financial regulator. */
export function SFCLogo(props: ImageProps) {
  const { t } = useTranslation('deposits-ui-components', { keyPrefix: 'marks' })
  return (
    <Image source={BankImages.Superfinanciera} resizeMode="contain" accessibilityLabel={t('supervised')} {...props} />
  )
}

/** The mark of the fund that insures deposits. */
export function FogafinLogo(props: ImageProps) {
  const { t } = useTranslation('deposits-ui-components', { keyPrefix: 'marks' })
  return <Image source={BankImages.Fogafin} resizeMode="contain" accessibilityLabel={t('insured')} {...props} />
}
