import { SummaryCard } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'

/** What it is on the left, its value on the right. What isn't known has no row. */
export function SummaryRows({ rows }: { rows: [label: string, value: string | undefined][] }) {
  const styles = useStyles()
  return (
    <SummaryCard.Root style={styles.card}>
      {rows
        .filter(([, value]) => value)
        .map(([label, value], index) => (
          <Fragment key={label}>
            {index > 0 && <SummaryCard.Divider />}
            <SummaryCard.Row style={styles.row}>
              <Text.Body variant="large" intensity="600">
                {label}
              </Text.Body>
              <Text.Title align="right" style={styles.value}>
                {value}
              </Text.Title>
            </SummaryCard.Row>
          </Fragment>
        ))}
    </SummaryCard.Root>
  )
}

const useStyles = makeStyles(() => ({ card: { gap: 0 }, row: { minHeight: 48 }, value: { flex: 1 } }))
