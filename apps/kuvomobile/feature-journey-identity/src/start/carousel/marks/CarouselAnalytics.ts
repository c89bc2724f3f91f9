import { ampli } from '@kuvo/data-access-analytics'

export const CarouselAnalytics = {
  logSelectGuestExperience: (drawer_explore: string) => ampli.selectGuestExperience({ drawer_explore }),
  logLoginCarouselInteracted: (properties: Parameters<typeof ampli.loginCarouselInteracted>[0]) =>
    ampli.loginCarouselInteracted(properties),
}
