import { Button, Card, CardContent, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useLatest } from '../useLatest'
import { forgetSentEvents, getSentEvents } from './sentEvents'

export function Events() {
  const styles = useStyles()
  const { latest: events, refresh } = useLatest(getSentEvents)
  if (!events) return null
  if (events.length === 0) {
    return <Text.Body intensity="600">No event yet. Use the app, also in another tab, and they appear here.</Text.Body>
  }
  return (
    <View style={styles.page}>
      <Button.Secondary size="sm" style={styles.clear} onPress={() => forgetSentEvents().then(refresh)}>
        Clear
      </Button.Secondary>
      {events.map(({ id, at, type, properties }) => (
        <Card key={id}>
          <CardContent>
            <View style={styles.head}>
              <Text.Title style={styles.type}>{type}</Text.Title>
              <Text.Body intensity="600">{new Date(at).toLocaleTimeString('es-CO', { hourCycle: 'h23' })}</Text.Body>
            </View>
            {Object.entries(properties).map(([name, value]) => (
              <Text.Body key={name} intensity="600" selectable>
                {`${name}: `}
                <Text.Body intensity="900">{typeof value === 'string' ? value : JSON.stringify(value)}</Text.Body>
              </Text.Body>
            ))}
          </CardContent>
        </Card>
      ))}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  page: { gap: spacing[3] },
  clear: { alignSelf: 'flex-end' },
  head: { flexDirection: 'row', gap: spacing[3], marginBottom: spacing[1] },
  type: { flex: 1 },
}))
