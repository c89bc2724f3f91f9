import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface CodeCardProps {
  label: string
  code?: string
  expirationLabel: string
}

/** A code to type elsewhere, and how long it holds. */
export function CodeCard({ label, code = '', expirationLabel }: CodeCardProps) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Text.Body variant="large" intensity="weak">
        {label}
      </Text.Body>
      {/* Digit by digit: nobody types "four hundred thousand". */}
      <Text.Display aria-label={[...code].join(' ')}>{code}</Text.Display>
      <View style={styles.line} />
      <Text.Body variant="large">{expirationLabel}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  card: {
    gap: spacing[2],
    padding: spacing[5],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  line: { height: 1, marginVertical: spacing[2], backgroundColor: colors.neutral[200] },
}))
