import { pressBySpace, TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useLayoutEffect } from 'react'
import { Pressable } from 'react-native'
import { Text } from '../text/Text'
import { TabsOrientation, TabsVariant, useTabsContext, useTabsListContext } from './context'

export interface TabsTriggerProps {
  value: string
  disabled?: boolean
  /** A text, or elements such as a text beside a `Tabs.Badge`. */
  children?: ReactNode
  testID?: string
}

export function TabsTrigger({ value, disabled = false, children, testID }: TabsTriggerProps) {
  const styles = useStyles()
  const { variant, orientation, value: current, registerTab, onTabPress } = useTabsContext()
  const list = useTabsListContext()
  const isSelected = value === current
  const isPill = variant === TabsVariant.PILL
  const isVertical = orientation === TabsOrientation.VERTICAL

  useLayoutEffect(() => registerTab(value), [registerTab, value])

  return (
    <Pressable
      role="tab"
      {...pressBySpace}
      aria-selected={isSelected}
      testID={testID}
      disabled={disabled}
      onPress={() => onTabPress(value)}
      onLayout={({ nativeEvent }) => list?.reportFrame(value, nativeEvent.layout)}
      style={({ pressed }) => [
        styles.tab,
        isVertical ? styles.left : isPill && styles.shared,
        pressed && !isSelected && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <TouchArea />
      {typeof children === 'string' ? (
        <Text.Interactive
          numberOfLines={1}
          adjustsFontSizeToFit
          color={isSelected && !isPill ? 'kuvo' : 'neutral'}
          intensity={isSelected ? (isPill ? '900' : '700') : '600'}
        >
          {children}
        </Text.Interactive>
      ) : (
        children
      )}
    </Pressable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, spacing } }) => ({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    gap: spacing[1],
    paddingHorizontal: spacing[3],
    borderRadius: borderRadius.md,
  },
  // Longer words get more of the room.
  shared: { flexGrow: 1, flexShrink: 1 },
  left: { justifyContent: 'flex-start' },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
}))
