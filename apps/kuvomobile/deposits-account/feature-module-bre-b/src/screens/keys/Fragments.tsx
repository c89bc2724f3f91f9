import { Text } from '@kuvo/ui-kit'
import { View } from 'react-native'
import type { BreBKeyEntry } from '../../zone/keys'
import { KeyItem, type KeyItemProps } from './KeyItem'

interface KeysListProps extends Omit<KeyItemProps, 'item'> {
  title: string
  data: BreBKeyEntry[]
}

const KeysList = ({ title, data, ...rest }: KeysListProps) => (
  <View>
    <Text.Body variant="large" intensity="strong" role="heading">
      {title}
    </Text.Body>
    {data.map((item) => (
      <KeyItem key={item.type} item={item} {...rest} />
    ))}
  </View>
)

export const Fragments = { KeyItem, KeysList }
