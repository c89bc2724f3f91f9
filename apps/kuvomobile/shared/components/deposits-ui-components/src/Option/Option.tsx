import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

const List = ({ children }: { children?: ReactNode }) => <View style={useStyles().list}>{children}</View>

interface ItemProps extends Omit<TouchableProps, 'children'> {
  name: string
}

function Item({ name, style, ...rest }: ItemProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} style={[styles.item, style]}>
      <Text.Body style={styles.name}>{name}</Text.Body>
      <Icon name={IconName.Right} size={24} />
    </Touchable>
  )
}

/** A box of actions, each of them a row. */
export const Option = { List, Item }

const useStyles = makeStyles(({ spacing, border, color }) => ({
  list: {
    gap: spacing[16],
    padding: spacing[16],
    borderRadius: border.radius.round[8],
    backgroundColor: color.background.neutral.weakest,
  },
  item: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  name: { flex: 1 },
}))
