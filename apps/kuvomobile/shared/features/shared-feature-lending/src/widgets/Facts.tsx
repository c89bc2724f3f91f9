import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export interface Fact {
  icon: IconName
  title: string
  text: string
}

/** What there is to know, point by point. */
export function Facts({ facts }: { facts: Fact[] }) {
  const styles = useStyles()
  return (
    <View style={styles.facts}>
      {facts.map(({ icon, title, text }) => (
        <View key={title} style={styles.fact}>
          <View style={styles.disc}>
            <Icon name={icon} intensity="strong" size={20} />
          </View>
          <View style={styles.words}>
            <Text.Title>{title}</Text.Title>
            <Text.Body intensity="600">{text}</Text.Body>
          </View>
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  facts: { gap: theme.Spacing20 },
  fact: { flexDirection: 'row', gap: theme.Spacing16 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[100],
  },
  words: { flex: 1 },
}))
