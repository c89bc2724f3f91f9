/*
 * Lays out one option: its name, heavier when chosen, and beside it the control passed as
 * children. The name is hidden from screen readers on both platforms, as it would be read twice
 * otherwise, so the control must carry a label of its own.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface OptionRowProps {
  name: string
  isChosen: boolean
  /** What is pressed: it says the name too. */
  children: ReactNode
}

export function OptionRow({ name, isChosen, children }: OptionRowProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.name}>
        {isChosen ? (
          <Text.Title>{name}</Text.Title>
        ) : (
          <Text.Body variant="large" intensity="strong">
            {name}
          </Text.Body>
        )}
      </View>
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: theme.Size48, gap: theme.Spacing12 },
  name: { flex: 1 },
}))
