import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ChipFilterBadge } from '../modal/parts'

interface SmartFilterItemProps {
  text: string
  badgeNumber?: number
  onPress: () => void
}

export function SmartFilterItem({ text, badgeNumber = 0, onPress }: SmartFilterItemProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.chips' })
  const styles = useStyles()
  return (
    <Touchable
      aria-label={badgeNumber > 0 ? t('with-count', { label: text, count: badgeNumber }) : text}
      onPress={onPress}
      style={styles.row}
    >
      <Text.Body variant="large" intensity="strong" style={styles.text}>
        {text}
      </Text.Body>
      {badgeNumber > 0 && <ChipFilterBadge size="sm">{badgeNumber}</ChipFilterBadge>}
      <Icon name="chevron-right" size={20} intensity="strong" />
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    borderRadius: 12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
  text: { flex: 1 },
}))
