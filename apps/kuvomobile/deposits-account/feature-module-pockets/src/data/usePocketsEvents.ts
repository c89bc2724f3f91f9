import { ampli } from '@kuvo/data-access-analytics'

export const usePocketsEvents = () => ({
  POCKETS_BANNER_SHOWN: () => void ampli?.pocketsBannerShown(),
  POCKETS_ADD_ALL_MONEY_TAPPED: (properties?: Parameters<typeof ampli.pocketsAddAllMoneyTapped>[0]) =>
    void ampli?.pocketsAddAllMoneyTapped(properties),
})
