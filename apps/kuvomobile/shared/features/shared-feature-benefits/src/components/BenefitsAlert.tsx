/*
 * Shows the message that the server's templates give for a screen and opens the full list of
 * incentives on a press. The same incentives feed the message, the badge and the dialog, so the
 * three speak of the same offer. The message decides whether anything is drawn, and the variant
 * then chooses between a bordered box and a flat band.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { GradientBox } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles, palette } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, View } from 'react-native'
import { usePromoBadge } from '../promotion/usePromoBadge'
import { useIncentivesBanner } from '../templates/useIncentivesBanner'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'
import { BenefitsBadge } from './BenefitsBadge'
import { IncentiveText } from './IncentiveText'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'
import { useBenefitsModal } from './useBenefitsModal'

interface BenefitsAlertProps {
  /** The route name of the screen that shows it: the server words the message for it. */
  screenName: string
  /**
   * Passed on to the hooks for the message, the badge and the dialog.
   */
  incentives: LendingIncentive[]
  testID?: string
  /** A band across the screen in place of a box. */
  variant?: 'default' | 'tile'
}

/** Says in one line what the person gets here; a press tells all of it. Without a message it isn't there. */
export function BenefitsAlert({ screenName, incentives, testID, variant = 'default' }: BenefitsAlertProps) {
  // All hooks run before the early return below; React needs the same hooks in the same order at
  // each render, with a message or without.
  const styles = useStyles()
  const { extractBuiltTemplates } = useIncentivesTemplateRender()
  const { renderMessage } = useIncentivesBanner({ incentives })
  const { shouldShowBadge, badgeVariant } = usePromoBadge({ incentives })
  const open = useBenefitsModal(incentives)
  const { message } = renderMessage({ extractBuiltTemplates, screenName })
  // An empty message counts as none, so no empty frame is left on the screen.
  if (!message) return null

  // The band is two gradients, one on the other: the outer one is the edge, the inner one the
  // ground. The ground comes before the pressable, so the text is painted over it. The text is
  // held to one line because the band has a fixed height.
  if (variant === 'tile') {
    return (
      <LinearGradient testID={testID} {...sunlight} style={styles.tileContainer}>
        <LinearGradient colors={[palette.accent[50], palette.accent[100]]} style={styles.tileBackgroundContainer} />
        <Pressable role="button" onPress={open} style={styles.tilePressableContainer}>
          <IncentiveText text={message} intensity="strong" numberOfLines={1} />
          <Icon name="info" size={16} />
        </Pressable>
      </LinearGradient>
    )
  }
  // Only the box has room for the badge, and its text may wrap.
  return (
    <GradientBox testID={testID} borderColors={TemporaryIncentivesColors.elevateBadgeGradient} rounded={16}>
      <Pressable role="button" onPress={open} style={styles.pressableContainer}>
        <View style={styles.infoContainer}>
          {shouldShowBadge && (
            <View style={styles.badgeContainer}>
              <BenefitsBadge variant={badgeVariant} />
            </View>
          )}
          <IncentiveText text={message} intensity="strong" style={styles.message} />
        </View>
        <Icon name="info" size={20} />
      </Pressable>
    </GradientBox>
  )
}

/**
 * Runs level from the left edge to the right one, at half the height. It stands below the
 * component but is read only when that renders, by which time it is set.
 */
const sunlight = {
  colors: TemporaryIncentivesColors.elevateBadgeGradient,
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
} as const

/**
 * The box has a least height and grows with its text, while the badge doesn't shrink and the
 * message takes the width that is left. In the band, the ground is 36 high in a container of 38,
 * so 2 of the outer gradient show below it as a line, and also around its rounded lower corners.
 */
const useStyles = makeStyles((theme) => ({
  pressableContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    gap: theme.Spacing12,
    paddingVertical: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
  },
  infoContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  badgeContainer: { flexShrink: 0 },
  message: { flex: 1 },
  tileContainer: { width: '100%', height: 38, alignItems: 'center', justifyContent: 'center' },
  tileBackgroundContainer: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 36,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
  },
  tilePressableContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    height: '100%',
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
  },
}))
