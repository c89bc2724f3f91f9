/*
 * Draws the outline of a product's card before there is any data: a picture and three bars of
 * text, the last one half as wide. It takes no props; its width comes from the parent, while the
 * picture and the bars have heights of their own.
 */
import { Box, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Holds the place of a product's card, as wide as its cell. */
export function ProductCardSkeleton() {
  const styles = useStyles()
  return (
    <Box testID="product-card-skeleton" style={styles.frame}>
      <Skeleton style={styles.picture} />
      <View style={styles.bars}>
        <Skeleton rounded="full" style={styles.bar} />
        <Skeleton rounded="full" style={styles.bar} />
        <Skeleton rounded="full" style={[styles.bar, styles.half]} />
      </View>
    </Box>
  )
}

/**
 * The last bar lists half after bar, so 50% replaces the full width and the height stays. The
 * picture's top corners take 72 each, 144 together, so in a narrow cell its upper edge becomes
 * nearly an arch.
 */
const useStyles = makeStyles((theme) => ({
  frame: {
    width: '100%',
    padding: theme.Spacing8,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound24,
  },
  picture: {
    width: '100%',
    height: 140,
    borderTopLeftRadius: 72,
    borderTopRightRadius: 72,
    borderBottomLeftRadius: theme.BorderRadiusRound16,
    borderBottomRightRadius: theme.BorderRadiusRound16,
  },
  bars: { gap: theme.Spacing8, paddingVertical: theme.Spacing12, paddingHorizontal: theme.Spacing4 },
  bar: { width: '100%', height: theme.Size16 },
  half: { width: '50%' },
}))
