/*
 * Turns the shop's season into what HeroBanner draws, and adds a press handler that reports the
 * press before it opens the shop's front. It keeps no state: the result follows from the season on
 * each render.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { FeatureJourneyAuthenticatedCfRoutes } from '@kuvo/util-navigation'
import { getCoordinatesFromDirection } from '@kuvo/utils'

type Season = NonNullable<ReturnType<typeof MarketplaceModuleHooks.useMarketplaceHome>['seasonalHero']>

export type SeasonalHero = Pick<
  Season,
  'title' | 'subTitle' | 'endDate' | 'displayCountdown' | 'countdown' | 'style'
> & {
  /** Called when the countdown is over; keep it stable. */
  onExpiring: () => void
}

/**
 * The gradient's angle when the season names none.
 */
const DOWNWARDS = 180

export function useHeroBanner({
  title,
  subTitle,
  endDate,
  displayCountdown,
  countdown,
  style,
  onExpiring,
}: SeasonalHero) {
  const { openFront } = MarketplaceModuleHooks.useShopPlaces()
  const { angle, colorStops } = style?.background?.gradient ?? {}
  // The countdown needs the season's consent, a title and a style; if one is missing,
  // `countdownProps` is undefined and HeroBanner leaves it out.
  const hasCountdown = displayCountdown && countdown?.title && countdown.style
  // The texts show when there is a title or the season asks for a countdown, so a subtitle alone
  // isn't enough.
  return {
    bannerTitle: title,
    bannerSubTitle: subTitle,
    bannerTextColor: style?.textColor,
    gradientColorStops: colorStops,
    gradientCoordinates: getCoordinatesFromDirection(angle ?? DOWNWARDS),
    gradientId: 'heroBannerGradient',
    endDate,
    displayCountdown,
    countdownProps: hasCountdown ? { title: countdown.title, endDate, style: countdown.style, onExpiring } : undefined,
    shouldShowBannerInformation: Boolean(title) || Boolean(displayCountdown),
    onBannerPress() {
      ampli.selectSeasonalHero({ screenName: FeatureJourneyAuthenticatedCfRoutes.HOME })
      openFront()
    },
  }
}
