import { Amount } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { View } from 'react-native'

interface OfferedAmountProps {
  label: string
  amount: number
  /** Until when, and the like. */
  note?: string
}

/** The number of the page: what there is to use. */
export const OfferedAmount = ({ label, amount, note }: OfferedAmountProps) => (
  <View>
    <Text.Body variant="large" intensity="600">
      {label}
    </Text.Body>
    <Amount value={amount} />
    {note ? (
      <Text.Body variant="large" intensity="600">
        {note}
      </Text.Body>
    ) : null}
  </View>
)
