import { CurrencyV2, type FormattedAmount } from '@kuvo/deposits-ui-components'
import { TransactionNodeType as Type } from '@kuvo/shared-bff-util-documents'
import { Avatar, Icon, IconName, type TextProps } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import type { ComponentType } from 'react'
import { View } from 'react-native'

interface IconContainerProps {
  icon: IconName
  /** Of money that hasn't moved. */
  isWeak: boolean
}

interface MoneyProps extends Pick<TextProps, 'intensity'> {
  formatted: FormattedAmount
  /** Only of money that has moved. */
  color?: string
}

interface Appearance {
  IconContainer: ComponentType<IconContainerProps>
  icon: IconName
  Currency: ComponentType<MoneyProps>
  /** Of the amount, once the money has moved. */
  color: string
}

const Circle = ({ icon, isWeak }: IconContainerProps) => (
  <Avatar.Icon
    size="sm"
    icon={<Icon name={icon} size={20} intensity={isWeak ? 'weak' : 'default'} />}
    style={useStyles().circle}
  />
)

function SunlitCircle({ icon, isWeak }: IconContainerProps) {
  const styles = useStyles()
  if (isWeak) return <Circle icon={icon} isWeak />
  return (
    <Avatar.Icon
      size="sm"
      icon={<Icon name={icon} size={20} color="cf" intensity="700" />}
      style={styles.sunlitCircle}
    />
  )
}

const Money = (props: MoneyProps & { prefix?: string }) => (
  <CurrencyV2.Title intensity="strong" {...props} style={textStyleOf(fontSize.moneyRow)} />
)

function SunlitMoney(props: MoneyProps) {
  const styles = useStyles()
  if (!props.color) return <Money {...props} />
  return (
    <View style={styles.sunlight}>
      <Money {...props} prefix="+ " />
    </View>
  )
}

const plain = (icon: IconName): Appearance => ({ IconContainer: Circle, icon, Currency: Money, color: 'neutral' })

/** Money from others. The sun shines on it when it has arrived, not before. */
const sunlit: Appearance = {
  IconContainer: SunlitCircle,
  icon: IconName.ArrowLineDownLeft,
  Currency: SunlitMoney,
  color: 'neutral',
}

const TRANSACTION_TYPE_APPEARANCE: Partial<Record<Type, Appearance>> & { DEFAULT: Appearance } = {
  [Type.BreBPaymentIn]: sunlit,
  [Type.BreBPaymentOut]: plain(IconName.Bank),
  [Type.DebitCardAdjustmentCashIn]: sunlit,
  [Type.DebitCardCashOut]: plain(IconName.Bag),
  [Type.ExternalTransferIn]: sunlit,
  [Type.ExternalTransferOut]: plain(IconName.Bank),
  [Type.InternalTransferIn]: sunlit,
  [Type.InternalTransferOut]: plain(IconName.Bank),
  [Type.PseDepositIn]: sunlit,
  [Type.PsePaymentOut]: plain(IconName.Receipt),
  [Type.SelfTransferIn]: plain(IconName.PiggyBank),
  [Type.SelfTransferOut]: plain(IconName.PiggyBank),
  [Type.WithdrawAtm]: plain(IconName.MoneyWavy),
  DEFAULT: plain(IconName.Coin),
}

/** A type that came after this version of the app looks like any movement. */
export const appearanceOf = (type: Type) => TRANSACTION_TYPE_APPEARANCE[type] ?? TRANSACTION_TYPE_APPEARANCE.DEFAULT

const useStyles = makeStyles(({ uiKit: { colors, borderRadius } }) => ({
  circle: { backgroundColor: colors.neutral[100], borderColor: colors.neutral[100] },
  sunlitCircle: { backgroundColor: colors.cf[100], borderColor: colors.cf[200] },
  // Hung out of the column, so that the digits stay in line.
  sunlight: {
    marginVertical: -2,
    marginRight: -6,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: borderRadius.default,
    backgroundColor: colors.cf[100],
  },
}))
