/*
 * Builds a row of buttons that acts as a radio group. The root shares the selection through a
 * context and gives the outer options their round corners; each option compares its own index with
 * the shared one and reports a press to it. An index passed to the root overrides the one that the
 * provider remembers, so such a caller must update it in onChange for the selection to move.
 */
import { Button, type ButtonProps, buildChildrenWithIndex } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { Children, type ComponentProps, cloneElement, isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { ButtonGroupProvider, type ButtonGroupSelection, useButtonGroup } from './ButtonGroupProvider'

export interface ButtonGroupProps extends ButtonGroupSelection, ComponentProps<typeof View> {}

/** Options of which one is chosen. */
function Root({ defaultIndex, index, onChange, style, children, ...rest }: ButtonGroupProps) {
  const styles = useStyles()
  return (
    <View role="radiogroup" {...rest} style={[styles.group, style]}>
      <ButtonGroupProvider defaultIndex={defaultIndex} index={index} onChange={onChange}>
        {children && setRoundedBorderOnChildren(buildChildrenWithIndex({ children }))}
      </ButtonGroupProvider>
    </View>
  )
}

const radius = 12
const leftCorners = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius }
const rightCorners = { borderTopRightRadius: radius, borderBottomRightRadius: radius }

/** Only the group's own corners are round. */
function setRoundedBorderOnChildren(children: ReactNode) {
  // With three options last is 2: the first gets the left corners, the second none, the third the
  // right ones. A lone option is first and last at once and gets all four.
  const last = Children.count(children) - 1
  return Children.map(children, (child, index) => {
    // Text and empty children can't take a style, so they pass through as they are.
    if (!isValidElement<ButtonProps>(child)) return child
    const corners = [index === 0 && leftCorners, index === last && rightCorners]
    // The child's own style follows the corners and so can override them.
    return cloneElement(child, { style: [corners, child.props.style] })
  })
}

interface OptionProps extends ButtonProps {
  /** Given by the group. */
  index?: number
  /** Callers may name its place; the group knows it anyway. */
  position?: 'first' | 'middle' | 'last'
}

/**
 * The position is taken out here so that it doesn't reach the button.
 */
function Option({ index = 0, position: _, style, ...rest }: OptionProps) {
  const styles = useStyles()
  const { isSelected, onPress } = useButtonGroup({ index })
  // Props passed to the option are spread after the group's, so an onPress among them replaces the
  // one that selects. The styles are merged instead, with the caller's last.
  return (
    <Button
      role="radio"
      aria-checked={isSelected}
      variant="unstyled"
      typographyProps={{ text: texts }}
      isSelected={isSelected}
      onPress={onPress}
      {...rest}
      style={[styles.option, isSelected && styles.selected, style]}
    />
  )
}

const text = { variant: 'TitleSmDefault', size: 'xs' } as const
/**
 * The three states differ in colour alone, so a selection doesn't change the size of the words.
 */
const texts = {
  default: { ...text, color: 'ColorTextBaseWeak' },
  pressed: { ...text, color: 'ColorTextBaseDefault' },
  selected: { ...text, color: 'ColorTextPrimaryDefault' },
} as const

export const ButtonGroup = { Root, Option }

const useStyles = makeStyles((theme) => ({
  // The ground shows no seams between the options.
  group: { flexDirection: 'row', borderRadius: radius, backgroundColor: theme.ColorBackgroundBaseStronger },
  option: {
    // Longer words get more of the room.
    flexGrow: 1,
    flexShrink: 1,
    minHeight: theme.Size48,
    paddingHorizontal: theme.Spacing8,
    backgroundColor: theme.ColorBackgroundBaseStronger,
  },
  selected: { backgroundColor: theme.ColorBackgroundPrimaryWeak },
}))
