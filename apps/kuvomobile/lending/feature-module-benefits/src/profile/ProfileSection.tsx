import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface ProfileSectionProps {
  title: string
  description?: string
  children: ReactNode
}

export function ProfileSection({ title, description, children }: ProfileSectionProps) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      <View style={styles.words}>
        <Text.Title variant="subsection" role="heading">
          {title}
        </Text.Title>
        {description && (
          <Text.Body intensity="weak" variant="large">
            {description}
          </Text.Body>
        )}
      </View>
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing16 },
  words: { gap: theme.Spacing4, paddingHorizontal: theme.Spacing8 },
}))
