import { BaseCard } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface TitledCardProps {
  icon: IconName
  title: string
  children: ReactNode
}

/** A heading with its icon, a rule, and what it is about. */
export function TitledCard({ icon, title, children }: TitledCardProps) {
  const styles = useStyles()
  return (
    <BaseCard>
      <View style={styles.header}>
        <Icon name={icon} />
        <Text.Title variant="body">{title}</Text.Title>
      </View>
      <View style={styles.body}>{children}</View>
    </BaseCard>
  )
}

const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing20,
    borderBottomWidth: 1,
    borderBottomColor: theme.uiKit.colors.neutral[200],
  },
  body: { gap: theme.Spacing12, padding: theme.Spacing20 },
}))
