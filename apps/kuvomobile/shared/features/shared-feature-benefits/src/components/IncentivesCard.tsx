/*
 * Shows the incentives' message as a card with a tinted ground, a bag and an info icon, all of it
 * one pressable row. It gets its words in the same way as the banner, but asks for those of its
 * own component name. What a press does is left to the caller.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { GradientBox, Touchable } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useIncentivesBanner } from '../templates/useIncentivesBanner'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'
import { IncentiveText } from './IncentiveText'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

interface IncentivesCardProps {
  onPress: () => void
  /** What the person can use here today. */
  incentives: LendingIncentive[]
  screenName: string
}

const { incentivesContentGradient, incentivesGradient } = TemporaryIncentivesColors
/**
 * The names follow the order of the colours in the shared gradient, so reordering that list would
 * swap them here. The card's border puts yellow before red and runs diagonally.
 */
const [cyan, blue, red, yellow] = incentivesGradient

export function IncentivesCard({ onPress, incentives, screenName }: IncentivesCardProps) {
  const styles = useStyles()
  const { renderMessage } = useIncentivesBanner({ incentives, componentName: 'incentives-card' })
  const { message } = renderMessage({ ...useIncentivesTemplateRender(), screenName })
  // Both hooks have run by now, so leaving here keeps their order.
  if (!message || incentives.length === 0) return null
  return (
    <GradientBox
      borderColors={[cyan, blue, yellow, red]}
      borderStart={{ x: 0, y: 0 }}
      borderEnd={{ x: 1, y: 1 }}
      bgColors={incentivesContentGradient}
      rounded={12}
    >
      <Touchable onPress={onPress} style={styles.row}>
        <Icon name="bag" />
        <IncentiveText text={message} style={styles.message} />
        <Icon name="info" size={20} />
      </Touchable>
    </GradientBox>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, padding: theme.Spacing12 },
  message: { flex: 1 },
}))
