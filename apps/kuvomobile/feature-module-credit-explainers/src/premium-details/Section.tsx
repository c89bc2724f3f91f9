import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'

interface SectionProps {
  title: string
  description: string
  /** Of the box with the details. */
  align?: ViewStyle['alignItems']
  children: ReactNode
}

export function Section({ title, description, align, children }: SectionProps) {
  const styles = useStyles()
  return (
    <View style={styles.frame}>
      <Text.Title variant="subsection" align="center">
        {title}
      </Text.Title>
      <Text.Body intensity="600" align="center" style={styles.description}>
        {description}
      </Text.Body>
      <View style={[styles.box, { alignItems: align }]}>{children}</View>
    </View>
  )
}

export const SectionLink = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <Text.Legal underlined color="interactive" align="center" onPress={onPress}>
    {children}
  </Text.Legal>
)

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  frame: { alignItems: 'center', paddingHorizontal: theme.Spacing24 },
  description: { marginTop: theme.Spacing4, marginBottom: theme.Spacing16 },
  box: {
    width: '100%',
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
}))
