/*
 * Draws one tab of a row: an optional icon and a label on a background chosen by colour category.
 * The parent list sets the selection, colour and stacking order through props, and the tab keeps
 * no state of its own. The window's width decides whether an unselected tab still shows its icon.
 */
import { Icon, Text } from '@kuvo/ui-kit'
import { type ColorCategoryName, type KuvoTheme, makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { type Pressable, useWindowDimensions } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

export interface TabProps {
  icon: string
  children?: ReactNode
  onPress?: ComponentProps<typeof Pressable>['onPress']
  testID?: string
  /** These are set by the list. */
  isFirstElement?: boolean
  color?: ColorCategoryName
  isSelected?: boolean
  zIndex?: number
}

/**
 * The defaults suit a tab that stands alone: first in its row, so without the negative margin,
 * neutral and unselected.
 */
export function Tab({
  icon,
  children,
  onPress,
  testID,
  isFirstElement = true,
  color = 'neutral',
  isSelected = false,
  zIndex,
}: TabProps) {
  const styles = useStyles()
  // Ink can't be read on the one dark category.
  const ink = color === 'contrast' ? color : 'neutral'
  // Three labels don't fit beside three icons on the smallest phones.
  const { width } = useWindowDimensions()
  // At a width of 320 only the selected tab keeps its icon; from 360 on every tab has one. The
  // hook renders the tab again when the window changes, as on rotation.
  const hasIcon = isSelected || width >= 360
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      testID={testID}
      onPress={onPress}
      style={[styles.tab, styles[color], !isFirstElement && styles.overlapping, { zIndex }]}
    >
      {hasIcon && <Icon name={icon} color={ink} />}
      <Text.Interactive color={ink} numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {children}
      </Text.Interactive>
    </Touchable>
  )
}

const bordered = ({ size }: KuvoTheme, borderColor: string) => ({ borderWidth: size[2], borderColor })

/**
 * The category styles carry the names of the colour categories because `Tab` looks them up as
 * `styles[color]`. A category without an entry here would give a tab with no background. Only
 * `interactive` and `neutral` have a border.
 */
const useStyles = makeStyles((theme) => {
  const { background } = theme.color
  return {
    tab: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: theme.size[4],
      paddingHorizontal: theme.Spacing12,
      borderRadius: theme.border.radius.round[12],
    },
    overlapping: { marginLeft: -theme.Spacing4 },
    label: { paddingVertical: theme.Spacing12 },
    interactive: { backgroundColor: background.interactive.weak, ...bordered(theme, background.interactive.default) },
    neutral: { backgroundColor: background.neutral.strong, ...bordered(theme, background.neutral.default) },
    danger: { backgroundColor: background.danger.weak },
    info: { backgroundColor: background.info.weak },
    contrast: { backgroundColor: background.contrast.strong },
    warning: { backgroundColor: background.warning.weak },
    success: { backgroundColor: background.success.weak },
  }
})
