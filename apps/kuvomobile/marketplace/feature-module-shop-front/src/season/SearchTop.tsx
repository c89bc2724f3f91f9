import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFetchMarketplaceHomeLayout } from '../data/queries/home'
import { useSeasonalHeroBanner } from '../home/useSeasonalHeroBanner'
import { COLLAPSED_BANNER_HEIGHT, LIMIT_COLLAPSE_BANNER } from './headerHeight'
import { SeasonalHeroBanner } from './SeasonalHeroBanner'
import { useRunningSeason } from './useRunningSeason'

/** Where the search bar stands; during a season in one line of the season's colours. */
export function SearchTop({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  // As the shop's front has read it: nobody waits for a season to search.
  const { data } = useFetchMarketplaceHomeLayout({ screenName: 'home_tab', enabled: false })
  const season = useRunningSeason(data?.seasonalHero)
  const banner = useSeasonalHeroBanner({ forceCollapsed: true })
  // One that is only read by and by would push away what somebody is about to press.
  const [isKnown] = useState(season !== undefined)
  if (!season || !isKnown)
    return <View style={[styles.bar, { paddingTop: top + styles.bar.paddingVertical }]}>{children}</View>
  const height = COLLAPSED_BANNER_HEIGHT + LIMIT_COLLAPSE_BANNER + top
  return (
    <SeasonalHeroBanner season={season} banner={banner} style={[styles.season, { height }]}>
      {children}
    </SeasonalHeroBanner>
  )
}

const useStyles = makeStyles((theme) => ({
  season: { marginBottom: theme.Spacing16 },
  bar: { paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
}))
