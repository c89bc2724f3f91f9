/*
 * Draws a message on a gradient ground, with a crown in a bordered badge before it and an info
 * icon after it. The whole row is one button, and what a press does is left to the caller.
 */
import { GradientBox } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Pressable, View } from 'react-native'
import { IncentiveText } from './IncentiveText'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

/** A box, or a band from edge to edge. */
export type ElevateVariantType = 'default' | 'tile'

interface ElevateVariantProps {
  testID?: string
  /**
   * May carry a line break and a `<small>` part, as when the rate is added below a message.
   */
  message: string
  /**
   * Shapes the outer box, not the badge: a tile has square corners so that it can run from edge to
   * edge, and the default rounds them by 16.
   */
  badgeVariant?: ElevateVariantType
  onPress: () => void
}

export function ElevateVariant({ testID, message, badgeVariant = 'default', onPress }: ElevateVariantProps) {
  const styles = useStyles()
  return (
    <GradientBox
      testID={testID}
      bgColors={TemporaryIncentivesColors.elevateGradient}
      rounded={badgeVariant === 'tile' ? 0 : 16}
    >
      <Pressable role="button" onPress={onPress} style={styles.row}>
        <GradientBox borderColors={TemporaryIncentivesColors.elevateBadgeGradient} rounded={12} style={styles.badge}>
          {/* In a browser, the ground would cover a drawing that stands alone. */}
          <View>
            <Icon name="crown-simple" color="orange" intensity="400" size={20} />
          </View>
        </GradientBox>
        <IncentiveText text={message} color="neutral" intensity="600" style={styles.message} />
        <Icon name="info" color="neutral" intensity="400" />
      </Pressable>
    </GradientBox>
  )
}

/**
 * The message takes the width between badge and icon, so a long one wraps and the row grows in
 * height.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
  },
  badge: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  message: { flex: 1 },
}))
