import { DepositsDocumentType } from '@kuvo/shared-bff-util-documents'
import { Select, Text } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'
import { useWords } from '../useWords'
import { GeneratedDocumentPage } from './GeneratedDocumentPage'
import { useGeneratedDocuments } from './useGeneratedDocuments'

/** The account's statement of one month. */
export function Statements() {
  const words = useWords('statements')
  const { title, placeholder } = words['month-selector']
  const documents = useGeneratedDocuments(DepositsDocumentType.Statement)
  return (
    <GeneratedDocumentPage words={words} documents={documents}>
      {documents.selectedYear && (
        <View style={styles.month}>
          <Text.Title variant="group">{title}</Text.Title>
          <Select
            accessibilityLabel={title}
            items={documents.availableMonths}
            value={documents.selectedMonth?.value ?? null}
            placeholder={placeholder}
            onValueChange={documents.handleSelectMonth}
          />
        </View>
      )}
    </GeneratedDocumentPage>
  )
}

const styles = StyleSheet.create({ month: { gap: 8 } })
