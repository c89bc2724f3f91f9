import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { StopsGradient } from '@kuvo/ui-banners'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { carriesWhiteText, extractGradientFromSeasonalHero } from './extractGradientFromSeasonalHero'

/** The one blue card of a page. During a season it takes the season's colours, if its words stay readable on them. */
export function SeasonGround({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { seasonalHero } = MarketplaceModuleHooks.useMarketplaceHome()
  const season = extractGradientFromSeasonalHero(seasonalHero)
  return (
    <View style={styles.card}>
      {season && carriesWhiteText(season.gradientColorStops) && <StopsGradient {...season} />}
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { borderRadius: 24, overflow: 'hidden', backgroundColor: theme.ColorBackgroundPrimaryDefault },
}))
