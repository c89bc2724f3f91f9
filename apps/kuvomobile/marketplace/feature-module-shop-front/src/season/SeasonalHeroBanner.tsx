import { StopsGradient } from '@kuvo/ui-banners'
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { getCoordinatesFromDirection } from '@kuvo/utils'
import { Image } from 'expo-image'
import { memo, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { handleMarketplaceHomeAction } from '../home/handleMarketplaceHomeAction'
import type { useMarketplaceHome } from '../home/useMarketplaceHome'
import type { useSeasonalHeroBanner } from '../home/useSeasonalHeroBanner'
import { CountdownTimer } from './CountdownTimer'
import { SeasonBandContext } from './SeasonBandContext'

type Season = NonNullable<ReturnType<typeof useMarketplaceHome>['seasonalHero']>

interface SeasonalHeroBannerProps {
  season: Season & { onExpiring: () => void }
  /** How far it has folded, by `useSeasonalHeroBanner`. */
  banner: ReturnType<typeof useSeasonalHeroBanner>
  /** Another way to fold than the banner's own. */
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>
  /** The search bar, which stays at its lower edge. */
  children: ReactNode
}

const DOWNWARDS = 180

/** A band in the season's colours over the top of the page, which folds while the list below it scrolls. */
export const SeasonalHeroBanner = memo(function SeasonalHeroBanner({
  season,
  banner,
  style = banner.containerStyle,
  children,
}: SeasonalHeroBannerProps) {
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  const navigation = useKuvoNavigation()
  const { title, subTitle, action, style: look } = season
  const { gradient, image } = look?.background ?? {}
  const color = look?.textColor ? { color: look.textColor } : undefined
  const open = action ? () => handleMarketplaceHomeAction(navigation, action) : undefined
  return (
    <Animated.View style={[styles.band, style]}>
      {gradient && (
        <StopsGradient
          nativeID="seasonalHeroGradient"
          gradientColorStops={gradient.colorStops}
          gradientCoordinates={getCoordinatesFromDirection(gradient.angle ?? DOWNWARDS)}
        />
      )}
      <View
        style={[styles.content, { paddingTop: top + styles.content.gap }]}
        onLayout={({ nativeEvent }) => banner.bannerHeight.set(nativeEvent.layout.height)}
      >
        <Animated.View style={banner.expandedContentStyle}>
          <Touchable disabled={!open} onPress={open} style={styles.expanded}>
            <View style={styles.texts}>
              <Text.Title variant="section" numberOfLines={2} style={color}>
                {title}
              </Text.Title>
              <Text.Body numberOfLines={2} style={color}>
                {subTitle}
              </Text.Body>
              <Countdown season={season} />
            </View>
            {image ? <Picture uri={image} /> : null}
          </Touchable>
        </Animated.View>
        <View style={styles.searchPlace} />
      </View>
      <Animated.View style={[banner.collapsedContentStyle, { paddingTop: top + 8 }]}>
        <Touchable disabled={!open} onPress={open} style={styles.collapsed}>
          <Text.Title variant="group" numberOfLines={1} style={color}>
            {title}
          </Text.Title>
        </Touchable>
      </Animated.View>
      <View style={styles.search}>
        <SeasonBandContext value>{children}</SeasonBandContext>
      </View>
    </Animated.View>
  )
})

/** Without it the words have the whole width. */
function Picture({ uri }: { uri: string }) {
  const styles = useStyles()
  const [hasFailed, reportFailure] = usePictureFailure(uri)
  if (hasFailed) return null
  return <Image source={{ uri }} contentFit="contain" onError={reportFailure} style={styles.picture} />
}

function Countdown({
  season: { displayCountdown, countdown, endDate, onExpiring },
}: {
  season: SeasonalHeroBannerProps['season']
}) {
  const styles = useStyles()
  if (!displayCountdown || !countdown) return null
  const { title, style } = countdown
  return (
    <View style={styles.countdown}>
      <Text.Legal intensity="strong" style={style?.titleColor ? { color: style.titleColor } : undefined}>
        {title}
      </Text.Legal>
      <CountdownTimer showTitle={false} style={style} endDate={endDate} onExpiring={onExpiring} />
    </View>
  )
}

const SEARCH_BAR = 48

const useStyles = makeStyles((theme) => ({
  band: { overflow: 'hidden', zIndex: 1, width: '100%', backgroundColor: theme.uiKit.colors.orange[100] },
  content: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing16, paddingBottom: theme.Spacing16 },
  expanded: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  texts: { flex: 1, gap: theme.Spacing4 },
  // Where both don't fit beside the picture, the time stands below its title.
  countdown: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: theme.Spacing8,
    rowGap: theme.Spacing4,
    marginTop: theme.Spacing4,
  },
  picture: {
    width: 104,
    height: 104,
    borderTopLeftRadius: 52,
    borderTopRightRadius: 52,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  searchPlace: { height: SEARCH_BAR },
  search: {
    position: 'absolute',
    left: theme.Spacing16,
    right: theme.Spacing16,
    bottom: theme.Spacing16,
    height: SEARCH_BAR,
  },
  collapsed: { height: 24, justifyContent: 'center', paddingHorizontal: theme.Spacing16 },
}))
