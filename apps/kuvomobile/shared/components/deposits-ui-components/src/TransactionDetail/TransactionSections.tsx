/*
 * Turns a list of sections into titled groups of rows, in the order given. Null or absent sections
 * leave an empty column.
 */
import { MessageType } from '@kuvo/shared-bff-util-documents'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { TransactionDetail } from './TransactionDetail'

interface TransactionSection {
  title: string
  items: readonly {
    type: MessageType
    label: string
    value: string
    /** Only of rows that a screen adds itself. */
    onPress?: () => void
  }[]
}

interface TransactionSectionsProps {
  sections?: readonly TransactionSection[] | null
}

/** A movement's facts, as the server words and orders them. */
export const TransactionSections = ({ sections }: TransactionSectionsProps) => (
  <View style={useStyles().column}>
    {sections?.map(({ title, items }) => (
      <TransactionDetail.Group key={title} title={title}>
        {items.map(({ type, ...row }) => {
          // Every type other than a link falls back to the plain row, which ignores `onPress`.
          const Row = type === MessageType.Link ? TransactionDetail.Link : TransactionDetail.Item
          // Labels are the keys, so they must differ within a section, as titles must among
          // sections.
          return <Row key={row.label} {...row} />
        })}
      </TransactionDetail.Group>
    ))}
  </View>
)

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ column: { gap: spacing[4] } }))
