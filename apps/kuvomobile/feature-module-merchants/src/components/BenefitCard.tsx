/*
 * Draws a card with a green icon in a circle on the left and a title over a short description on
 * the right. It holds no state and reacts to no press.
 */
import { BaseCard } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface BenefitCardProps {
  /**
   * Takes any string. Written as `string & {}`, it doesn't swallow the known names, which editors
   * can still suggest.
   */
  icon: IconName | (string & {})
  title: string
  description: string
  /**
   * Applied after the card's own style, so a caller can override it.
   */
  style?: StyleProp<ViewStyle>
}

/** One thing that a merchant gives to whoever buys there. */
export function BenefitCard({ icon, title, description, style }: BenefitCardProps) {
  const styles = useStyles()
  return (
    <BaseCard style={[styles.card, style]}>
      <View style={styles.niche}>
        <Icon name={icon} size={20} color="green" intensity="700" />
      </View>
      <View style={styles.texts}>
        <Text.Title variant="group">{title}</Text.Title>
        <Text.Legal>{description}</Text.Legal>
      </View>
    </BaseCard>
  )
}

/**
 * `flex: 1` gives the texts the width left beside the circle, so a long description wraps inside
 * the card.
 */
const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 0,
    borderRadius: theme.BorderRadiusRound24,
    boxShadow: elevation.card,
  },
  niche: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: colors.green[100],
  },
  texts: { flex: 1, gap: 2 },
}))
