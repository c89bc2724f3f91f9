import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'

interface FaqSectionButtonProps {
  title: string
  onPress: () => void
}

export function FaqSectionButton({ title, onPress }: FaqSectionButtonProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Text.Title variant="group" style={styles.title}>
        {title}
      </Text.Title>
      <Icon name={IconName.ChevronRight} size={24} color="neutral" />
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[4],
    padding: spacing[4],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  title: { flex: 1 },
}))
