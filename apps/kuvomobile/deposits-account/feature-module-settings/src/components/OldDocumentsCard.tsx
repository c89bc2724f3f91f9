import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useWords } from '../useWords'

/** Who helps with what isn't offered here. */
export function OldDocumentsCard() {
  const styles = useStyles()
  const words = useWords('documents-components')
  return (
    <View style={styles.card}>
      <View style={styles.box}>
        <Icon name={IconName.ClockCounterClockwise} size={24} />
      </View>
      <Text.Body intensity="400" style={styles.text}>
        {words['old-documents-card'].description}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[3],
    padding: spacing[4],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  box: {
    width: spacing[10],
    height: spacing[10],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.md,
  },
  text: { flex: 1, color: colors.neutral[600] },
}))
