import { Chip, Icon } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import type { LevelledCategory } from '../values'

type ChipProps = ComponentProps<typeof Chip>
type ChipStyle = 'primary' | 'secondary' | 'selectedPrimary'

export const PrimaryChip = (props: ChipProps) => <Chip rounded={12} {...props} />
const SelectedPrimaryChip = (props: ChipProps) => <PrimaryChip {...props} colorScheme="primary" variant="subtle" />

const chosenVariants: Partial<Record<string, ChipProps['variant']>> = { primary: 'subtle', secondary: 'outline' }

const getChipComponent = (style: string) => (style === 'selectedPrimary' ? SelectedPrimaryChip : PrimaryChip)
const getChipColorScheme = (style: string, isSelected: boolean) =>
  isSelected && chosenVariants[style] ? 'primary' : 'neutral_strong'
const getChipVariant = (style: string, isSelected: boolean) => (isSelected && chosenVariants[style]) || 'filled'

interface ChipsRowProps {
  categories?: LevelledCategory[]
  onChipPress: (category: LevelledCategory) => void
  chipStyle?: ChipStyle
}

export function ChipsRow({ categories = [], onChipPress, chipStyle = 'primary' }: ChipsRowProps) {
  const styles = useStyles()
  const CategoryChip = getChipComponent(chipStyle)
  const hasCross = (isSelected: boolean) => chipStyle === 'selectedPrimary' || (chipStyle === 'primary' && isSelected)
  return (
    <View style={styles.row}>
      {categories.map((category) => {
        const { id, level, name, selected, isVisible = true, isDisabled = false } = category
        if (!isVisible) return null
        const isBlue = selected || chipStyle === 'selectedPrimary'
        return (
          <CategoryChip
            key={`${level}-${id}`}
            aria-label={name}
            aria-selected={selected}
            colorScheme={getChipColorScheme(chipStyle, selected)}
            variant={getChipVariant(chipStyle, selected)}
            disabled={isDisabled}
            onPress={() => onChipPress(category)}
            style={[styles.chip, isDisabled && styles.disabled]}
          >
            {hasCross(selected) && (
              <View style={styles.cross}>
                <Icon name="close" size="xs" color="ColorIconPrimaryDefault" />
              </View>
            )}
            <Text.Interactive color={isBlue ? 'interactive' : 'neutral'} intensity={isBlue ? 'default' : 'strong'}>
              {name}
            </Text.Interactive>
          </CategoryChip>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing12, marginBottom: -2 },
  chip: { minHeight: 40 },
  disabled: { opacity: 0.56 },
  cross: { marginRight: theme.Spacing4 },
}))
