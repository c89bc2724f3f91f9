/*
 * Lays tabs out in a row and clones each one with its place, colour, selection and depth. The
 * selection isn't kept here: `defaultValue` is read on every render, so the owner moves it by
 * passing a new number.
 */
import type { ColorCategoryName } from '@kuvo/ui-theme'
import { Children, type ComponentProps, cloneElement, isValidElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { getTabZIndex } from './getTabZIndex'
import type { TabProps } from './Tab'

interface TabListProps extends ComponentProps<typeof View> {
  /** Of the selected tab. */
  color: ColorCategoryName
  /** Which tab is selected, counted from 0. */
  defaultValue?: number
}

/** The owner holds the selection and hears of presses through each `Tab`. */
export function TabList({ children, color, defaultValue, style, ...rest }: TabListProps) {
  // Empty children such as `null` count too, here and in the `index` below, so `defaultValue` must
  // count them as well.
  const count = Children.count(children)
  return (
    <View role="tablist" {...rest} style={[styles.row, style]}>
      {Children.map(children, (child, index) => {
        if (!isValidElement<TabProps>(child)) return child
        const isSelected = index === defaultValue
        // The cloned props replace what the caller set on the tab, `color` included. With three
        // tabs and the first selected the depths are 3, 2, 1; without a `defaultValue` they are
        // the same, but no tab is selected.
        return cloneElement(child, {
          key: index,
          isFirstElement: index === 0,
          color: isSelected ? color : 'neutral',
          isSelected,
          zIndex: getTabZIndex(index, defaultValue ?? 0, count),
          onPress: (event) => child.props.onPress?.(event),
        })
      })}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
