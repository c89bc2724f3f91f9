import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export function InstructionList({ instructions }: { instructions: { text: string; icon: IconName }[] }) {
  const styles = useStyles()
  return (
    <View style={styles.list}>
      {instructions.map(({ text, icon }, index) => (
        <View key={`instruction-${index}`} style={styles.row}>
          <Icon name={icon} intensity="strong" />
          <Text.Body variant="large" style={styles.text}>
            {text}
          </Text.Body>
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  text: { flex: 1 },
}))
