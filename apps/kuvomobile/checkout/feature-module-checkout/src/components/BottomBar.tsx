import { Amount, Touchable, useToastsAbove } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface BottomBarProps {
  totalLabel: string
  total: number
  /** Shows how the total comes about. */
  onPressTotal: () => void
  /** The true one is on its way. */
  isUpdating?: boolean
  /** What the tabs lie over. */
  bottomMargin?: number
  children: ReactNode
}

/** In the place of the tabs: what it costs, and the way on. */
export function BottomBar({
  totalLabel,
  total,
  onPressTotal,
  isUpdating = false,
  bottomMargin,
  children,
}: BottomBarProps) {
  const styles = useStyles()
  const { bottom } = useSafeAreaInsets()
  // It covers what its page keeps free for the phone's own line.
  const end = bottomMargin
    ? { marginBottom: -bottom, paddingBottom: bottomMargin }
    : { paddingBottom: Math.max(bottom, 16) + 8 }
  return (
    <View onLayout={useToastsAbove()} style={[styles.bar, end]}>
      <Touchable onPress={onPressTotal} style={styles.total}>
        <Text.Body variant="large">{totalLabel}</Text.Body>
        <View aria-busy={isUpdating} style={[styles.amount, isUpdating && styles.updating]}>
          <Amount size="medium" value={total} />
          <Icon name={IconName.ChevronUp} size={20} />
        </View>
      </Touchable>
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  bar: {
    gap: theme.Spacing12,
    paddingTop: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.uiKit.colors.system[50],
    boxShadow: elevation.sheet,
  },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  updating: { opacity: 0.35 },
}))
