import { Button } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { borderRadius, colors, makeStyles } from '@kuvo/ui-theme'
import type { ComponentType } from 'react'
import { View } from 'react-native'

interface OfferCardProps {
  Scene?: ComponentType<{ width: number }>
  title: string
  description: string
  figures?: { label: string; value: string }[]
  button: string
  onPress: () => void
}

/** An offer lies in sunlight. Its button is white, so that paying stays the page's one blue thing. */
export function OfferCard({ Scene, title, description, figures = [], button, onPress }: OfferCardProps) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      {Scene && <Scene width={160} />}
      <Text.Title variant="subsection" align="center" role="heading">
        {title}
      </Text.Title>
      <Text.Body variant="large" intensity="600" align="center">
        {description}
      </Text.Body>
      <View style={styles.row}>
        {figures.map(({ label, value }, index) => (
          <View key={label} style={[styles.column, index > 0 && styles.separated]}>
            <Text.Body intensity="600" align="center">
              {label}
            </Text.Body>
            <Text.Title align="center">{value}</Text.Title>
          </View>
        ))}
      </View>
      <Button colorScheme="white" size="sm" style={styles.button} onPress={onPress}>
        {button}
      </Button>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    alignItems: 'center',
    gap: theme.Spacing8,
    padding: 20,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.orange[100],
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', marginVertical: theme.Spacing12 },
  column: { flex: 1, alignItems: 'center', gap: theme.Spacing4, paddingHorizontal: theme.Spacing8 },
  button: { width: '100%' },
  separated: { borderLeftWidth: 1, borderColor: colors.orange[300] },
}))
