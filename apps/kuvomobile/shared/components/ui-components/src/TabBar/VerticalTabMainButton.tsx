/*
 * Draws a square button with an icon over a one-line label and passes each press to its owner. It
 * holds no state: `selected` and `collapsed` come in as props and set both the icon and what a
 * screen reader is told, so the owner has to change them after a press.
 */
import { Icon, IconName, Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentRef, Ref } from 'react'
import { StyleSheet, type View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'
import { VerticalTabMenuButtonHeight } from './VerticalTabBarContainer'

interface VerticalTabMainButtonProps {
  innerRef?: Ref<ComponentRef<typeof View>>
  onPress: () => void
  label: string
  selected: boolean
  collapsed: boolean
}

/** Stands for the whole menu while it is closed. */
export function VerticalTabMainButton({ innerRef, onPress, label, selected, collapsed }: VerticalTabMainButtonProps) {
  // The arrow shows only while `selected` is true: up when collapsed, down when open. Otherwise
  // the currency icon stands there, whatever `collapsed` says.
  const arrow = collapsed ? IconName.ChevronUp : IconName.ChevronDown
  return (
    <Touchable
      ref={innerRef}
      aria-selected={selected}
      aria-expanded={!collapsed}
      onPress={() => onPress()}
      style={styles.button}
    >
      <Icon name={selected ? arrow : IconName.CurrencyCircleDollar} size="sm" color="ColorIconInvertDefault" />
      <Typography variant="CaptionXsStrong" color="ColorTextInvertDefault" numberOfLines={1}>
        {label}
      </Typography>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: VerticalTabMenuButtonHeight,
    height: VerticalTabMenuButtonHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    outlineColor: 'white',
    outlineOffset: -4,
  },
})
