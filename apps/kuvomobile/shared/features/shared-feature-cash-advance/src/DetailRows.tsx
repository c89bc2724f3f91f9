import { SummaryCard } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'

/** What it is, and how much. Rows without a value are left out. */
export function DetailRows({ rows }: { rows: [label: string, value?: string][] }) {
  return (
    <SummaryCard.Rows>
      {rows
        .filter(([, value]) => value)
        .map(([label, value], index) => (
          <Fragment key={label}>
            {index > 0 && <SummaryCard.Divider />}
            <SummaryCard.Row style={styles.row}>
              <Text.Body variant="large" intensity="600" style={styles.label}>
                {label}
              </Text.Body>
              <Text.Title variant="body" style={styles.value}>
                {value}
              </Text.Title>
            </SummaryCard.Row>
          </Fragment>
        ))}
    </SummaryCard.Rows>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 40 },
  label: { maxWidth: '55%' },
  value: { flex: 1, textAlign: 'right' },
})
