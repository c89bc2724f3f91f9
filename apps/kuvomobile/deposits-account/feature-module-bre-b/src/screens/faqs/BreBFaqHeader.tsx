import { MarkdownRenderer } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface BreBFaqHeaderProps {
  title: string
  description: string
  introSection?: { title: string; description: string }
}

export function BreBFaqHeader({ title, description, introSection }: BreBFaqHeaderProps) {
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <Text.Title variant="screen">{title}</Text.Title>
      {description ? (
        <Text.Body variant="large" intensity="weak">
          {description}
        </Text.Body>
      ) : null}
      {introSection?.description ? (
        <View style={styles.card}>
          <Text.Title variant="body">{introSection.title}</Text.Title>
          <MarkdownRenderer markdown={introSection.description} />
        </View>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  header: { gap: theme.Spacing12 },
  card: {
    padding: theme.Spacing16,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[50],
  },
}))
