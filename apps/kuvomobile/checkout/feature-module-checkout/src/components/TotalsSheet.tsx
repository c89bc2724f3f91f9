import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { CustomBottomSheetModal } from '@kuvo/ui-components'
import { Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode, RefObject } from 'react'
import { View } from 'react-native'

interface AmountRowProps {
  label: string
  amount: string
  color?: TextProps['color']
  isStrong?: boolean
}

export function AmountRow({ label, amount, color, isStrong = false }: AmountRowProps) {
  const styles = useStyles()
  return (
    <View accessible style={styles.row}>
      <Text.Body variant="large" intensity={isStrong ? 'strong' : 'default'} style={styles.label}>
        {label}
      </Text.Body>
      <Text.Title variant={isStrong ? 'subsection' : 'group'} color={color} style={styles.amount}>
        {amount}
      </Text.Title>
    </View>
  )
}

interface TotalsSheetProps {
  ref: RefObject<BottomSheetModal | null>
  title: string
  children: ReactNode
}

/** `useCustomBottomSheet` opens it by this name. */
export const TOTALS_SHEET = 'bottomSheetModal'

/** How a total comes about, row by row. */
export const TotalsSheet = ({ ref, title, children }: TotalsSheetProps) => (
  <CustomBottomSheetModal id={TOTALS_SHEET} ref={ref}>
    <View style={useStyles().sheet}>
      <Text.Title variant="section">{title}</Text.Title>
      {children}
    </View>
  </CustomBottomSheetModal>
)

export const TotalsDivider = () => <View style={useStyles().divider} />

const useStyles = makeStyles((theme) => ({
  sheet: { gap: theme.Spacing16, paddingTop: theme.Spacing12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  divider: { height: 1, backgroundColor: theme.uiKit.colors.neutral[200] },
}))
