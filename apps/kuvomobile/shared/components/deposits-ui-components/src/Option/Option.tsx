/*
 * Draws a rounded box with a shadow, and the pressable rows for it, each with a name and an arrow
 * at its end. The two parts share only their styles: the box lays out whatever children it gets,
 * and each row handles its own press.
 */
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

const List = ({ children }: { children?: ReactNode }) => <View style={useStyles().list}>{children}</View>

/**
 * What a press does, and whether the row is disabled, comes in through the touch props.
 */
interface ItemProps extends Omit<TouchableProps, 'children'> {
  name: string
}

function Item({ name, style, ...rest }: ItemProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} style={[styles.item, style]}>
      <Text.Body variant="large" style={styles.name}>
        {name}
      </Text.Body>
      <Icon name={IconName.Right} size={24} />
    </Touchable>
  )
}

/** A box of actions, each of them a row. */
export const Option = { List, Item }

/**
 * The height is a minimum, so a row grows when its name wraps. The name takes the free width,
 * which keeps the arrow at the right edge.
 */
const useStyles = makeStyles(({ spacing, uiKit: { borderRadius, colors } }) => ({
  list: {
    paddingVertical: spacing[8],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  item: {
    width: '100%',
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    paddingVertical: spacing[8],
    paddingHorizontal: 20,
  },
  name: { flex: 1 },
}))
