import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface RowProps {
  title: string
  note?: string
  children?: ReactNode
}

export function Row({ title, note, children }: RowProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text.Title>{breakable(title)}</Text.Title>
        {note ? (
          <Text.Body intensity="600" selectable>
            {note}
          </Text.Body>
        ) : null}
      </View>
      {children}
    </View>
  )
}

/** Names written in capitals may break after each word. */
const breakable = (name: string) => name.replaceAll('_', '_\u200b')

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4], minHeight: 56, paddingVertical: spacing[2] },
  words: { flex: 1, gap: spacing[1] },
}))
