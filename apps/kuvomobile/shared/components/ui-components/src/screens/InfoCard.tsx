import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface InfoCardProps {
  iconName?: IconName
  title?: string
  description: string
}

/** Something to know before going on. */
export function InfoCard({ iconName = IconName.Info, title, description }: InfoCardProps) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <View style={styles.tile}>
        <Icon name={iconName} intensity="strong" />
      </View>
      <View style={styles.words}>
        {title ? <Text.Title variant="body">{title}</Text.Title> : null}
        <Text.Body intensity="weak">{description}</Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[100],
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: size[40],
    height: size[40],
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[50],
  },
  words: { flex: 1 },
}))
