/*
 * Tells in how many instalments a price can be paid, and picks one of two looks for it. The
 * message comes from useInstallmentsMessage, which works from the price and the store; the
 * incentives passed in don't change the words, only the look. With none of them the text stands
 * alone and can't be pressed. With some it gets a gradient frame, perhaps a badge, and a press
 * handler.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { GradientBox, TagReplacer, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { fontWeight, makeStyles } from '@kuvo/ui-theme'
import { useInstallmentsMessage } from '../installments/useInstallmentsMessage'
import { usePromoBadge } from '../promotion/usePromoBadge'
import { BenefitsBadge } from './BenefitsBadge'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

interface InstallmentsWidgetProps {
  /** Tells all about the incentives. */
  handleOnPress: () => void
  /** In pesos. */
  skuAmount?: number | null
  /** What the person can buy this product with at a better rate. */
  incentives: LendingIncentive[]
}

/** In how many instalments a product can be paid; framed where there is an incentive behind it. */
export function InstallmentsWidget({ handleOnPress, skuAmount, incentives }: InstallmentsWidgetProps) {
  const { installmentsMessage } = useInstallmentsMessage({ skuAmount })
  // There is no message without a price, for a person who can't pay in instalments, or while the
  // incentives are still pending.
  if (!installmentsMessage) return null
  const { message: text } = installmentsMessage
  if (incentives.length === 0) return <InstallmentsWidgetWithoutBenefits text={text} />
  return <InstallmentsWidgetWithBenefits text={text} handleOnPress={handleOnPress} incentives={incentives} />
}

const InstallmentsWidgetWithoutBenefits = ({ text }: { text: string }) => <Message text={text} />

type WithBenefits = { text: string; handleOnPress: () => void; incentives: LendingIncentive[] }

/**
 * A component of its own, so that the badge's hook runs only where there are incentives and yet
 * never after an early return.
 */
function InstallmentsWidgetWithBenefits({ text, handleOnPress, incentives }: WithBenefits) {
  const styles = useStyles()
  const { shouldShowBadge, badgeVariant } = usePromoBadge({ incentives })
  return (
    <GradientBox borderColors={TemporaryIncentivesColors.incentivesGradient} rounded={12}>
      <Touchable onPress={handleOnPress} style={styles.row}>
        {shouldShowBadge && <BenefitsBadge variant={badgeVariant} />}
        <Message text={text} />
        <Icon name="info" color="neutral" size={24} />
      </Touchable>
    </GradientBox>
  )
}

const bold = <Text.Title variant="group" style={{ fontWeight: fontWeight.semiBold }} />

/**
 * The message carries its own b tags: in "<b>6 cuotas</b> de $ 100.000 sin interés" only the count
 * is semi-bold, the rest regular.
 */
const Message = ({ text }: { text: string }) => (
  <Text.Title variant="group" style={{ flexShrink: 1, fontWeight: fontWeight.regular }}>
    <TagReplacer text={text} tags={{ b: bold }} />
  </Text.Title>
)

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing12,
  },
}))
