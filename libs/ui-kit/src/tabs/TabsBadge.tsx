import { makeStyles } from '@kuvo/ui-theme'
import { Pill } from '../badge/Pill'
import { TabsBadgeVariant } from './context'

export interface TabsBadgeProps {
  text: string
  variant?: TabsBadgeVariant
  testID?: string
}

export function TabsBadge({ text, variant = TabsBadgeVariant.BRAND, testID }: TabsBadgeProps) {
  const styles = useStyles()
  return (
    <Pill testID={testID} style={styles[variant]} ink={inks[variant]}>
      {text}
    </Pill>
  )
}

const inks = {
  [TabsBadgeVariant.DEFAULT]: { color: 'neutral', intensity: '700' },
  [TabsBadgeVariant.BRAND]: { color: 'contrast' },
  [TabsBadgeVariant.DESTRUCTIVE]: { color: 'red', intensity: '700' },
}

const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  default: { backgroundColor: colors.neutral[100] },
  brand: { backgroundColor: colors.kuvo[700] },
  destructive: { backgroundColor: colors.red[100] },
}))
