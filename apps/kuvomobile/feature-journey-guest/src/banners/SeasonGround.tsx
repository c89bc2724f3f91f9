import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { carriesWhiteText, extractGradientFromSeasonalHero } from './extractGradientFromSeasonalHero'

/** The one blue card of a page. During a season it takes the season's colours, if its words stay readable on them. */
export function SeasonGround({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { seasonalHero } = MarketplaceModuleHooks.useMarketplaceHome()
  const season = extractGradientFromSeasonalHero(seasonalHero)
  return (
    <View style={styles.card}>
      {season && carriesWhiteText(season.gradientColorStops) && <Gradient {...season} />}
      {children}
    </View>
  )
}

type Season = NonNullable<ReturnType<typeof extractGradientFromSeasonalHero>>

function Gradient({ gradientColorStops, gradientCoordinates: { x1, y1, x2, y2 } }: Season) {
  const [first, second = first, ...others] = gradientColorStops
  if (!first || !second) return null
  const stops = [first, second, ...others] as const
  return (
    <LinearGradient
      colors={[first.color, second.color, ...others.map(({ color }) => color)]}
      locations={[first.position / 100, second.position / 100, ...others.map(({ position }) => position / 100)]}
      start={{ x: x1, y: y1 }}
      end={{ x: x2, y: y2 }}
      style={StyleSheet.absoluteFill}
      key={stops.length}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  card: { borderRadius: 24, overflow: 'hidden', backgroundColor: theme.ColorBackgroundPrimaryDefault },
}))
