import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PrimaryChip } from '../filters/categories/ChipsRow'
import { ChipFilterBadge } from '../filters/modal/parts'

interface FilterChipProps {
  label: string
  /** How many of its values are applied. */
  count?: number
  onPress: () => void
}

/** Opens a modal. */
export function FilterChip({ label, count = 0, onPress }: FilterChipProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.chips' })
  const styles = useStyles()
  const isActive = count > 0
  const color = isActive ? 'interactive' : 'neutral'
  return (
    <PrimaryChip
      aria-label={isActive ? t('with-count', { label, count }) : label}
      colorScheme={isActive ? 'primary' : 'neutral_strong'}
      variant="subtle"
      onPress={onPress}
      style={styles.chip}
    >
      <View style={styles.parts}>
        <Text.Interactive color={color} intensity={isActive ? 'default' : 'strong'}>
          {label}
        </Text.Interactive>
        {isActive ? <ChipFilterBadge>{count}</ChipFilterBadge> : <Icon name="chevron-down" size={16} color={color} />}
      </View>
    </PrimaryChip>
  )
}

const useStyles = makeStyles((theme) => ({
  chip: { minHeight: 40 },
  parts: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
