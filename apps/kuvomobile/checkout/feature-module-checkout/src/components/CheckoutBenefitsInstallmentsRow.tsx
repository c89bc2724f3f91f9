import { INCENTIVE_TYPE } from '@kuvo/shared-feature-benefits'
import type { LendingIncentive } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ZeroPercentIcon } from './ZeroPercentIcon'

/** Their instalments count here. */
export const FINANCING_BENEFIT_TYPES: readonly string[] = [
  INCENTIVE_TYPE.CUPO,
  INCENTIVE_TYPE.INTRO,
  INCENTIVE_TYPE.ELEVATE,
  INCENTIVE_TYPE.ELEVATE_ZUVERI,
]

interface CheckoutBenefitsInstallmentsRowProps {
  variant?: 'inline' | 'banner'
  incentives?: readonly Pick<LendingIncentive, 'type' | 'maxInstallment'>[]
  formattedMonthlyInstallment: string
  onPress?: () => void
  testID?: string
}

/** In how many instalments somebody pays without interest, and how much each time. */
export function CheckoutBenefitsInstallmentsRow({
  variant,
  incentives = [],
  formattedMonthlyInstallment,
  onPress,
  testID,
}: CheckoutBenefitsInstallmentsRowProps) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'components.checkout-benefits-installments-row',
  })
  const styles = useStyles()
  const financing = incentives.filter(({ type }) => FINANCING_BENEFIT_TYPES.includes(type))
  // One that doesn't say how many leaves them all unknown.
  const installmentCount = Math.max(...financing.map(({ maxInstallment }) => maxInstallment ?? Number.NaN))
  if (financing.length === 0 || !installmentCount) return null

  const text = t('installments-text', { installmentCount, amount: formattedMonthlyInstallment })
  if (variant === 'inline') {
    return (
      <Touchable testID={testID} activeOpacity={0.7} onPress={onPress} style={styles.inline}>
        <ZeroPercentIcon height={18} />
        <Text.Body intensity="950">{text}</Text.Body>
      </Touchable>
    )
  }
  return (
    <Touchable testID={testID} activeOpacity={0.7} onPress={onPress} style={styles.banner}>
      <View style={styles.pill}>
        <Icon name={installmentCount === 3 ? IconName.ThreeZero : IconName.SixZero} size={24} intensity="900" />
        <Text.Body testID="test-installment-text" style={styles.ink}>
          {text}
        </Text.Body>
      </View>
      <Icon name={IconName.Info} size={20} intensity="400" />
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  inline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: theme.Spacing12,
    backgroundColor: colors.orange[100],
  },
  pill: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing12,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.orange[400],
  },
  ink: { color: colors.orange[950] },
}))
