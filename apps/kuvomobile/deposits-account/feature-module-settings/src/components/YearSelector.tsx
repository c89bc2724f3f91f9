import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { useWords } from '../useWords'

interface YearSelectorProps {
  availableYears: readonly number[]
  selectedYear?: number
  handleSelectYear: (year: number) => void
}

export function YearSelector({ availableYears, selectedYear, handleSelectYear }: YearSelectorProps) {
  const styles = useStyles()
  const { title } = useWords('documents-components')['year-selector']
  return (
    <View style={styles.group}>
      <Text.Title variant="group">{title}</Text.Title>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {availableYears.map((year) => {
          const isSelected = year === selectedYear
          return (
            <Touchable
              key={String(year)}
              role="radio"
              aria-checked={isSelected}
              activeOpacity={0.8}
              onPress={() => isSelected || handleSelectYear(year)}
              style={[styles.chip, isSelected && styles.selected]}
            >
              <Text.Title
                variant="body"
                align="center"
                color={isSelected ? 'interactive' : 'neutral'}
                intensity={isSelected ? 'strong' : 'default'}
              >
                {year}
              </Text.Title>
            </Touchable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const useStyles = makeStyles(({ color, spacing, uiKit: { borderRadius, colors } }) => ({
  group: { gap: spacing[8] },
  chips: { gap: spacing[8] },
  chip: {
    minWidth: spacing[56],
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    borderWidth: 2,
    borderRadius: borderRadius.lg,
    borderColor: color.stroke.neutral.weak,
    backgroundColor: color.background.neutral.weakest,
  },
  selected: { borderColor: colors.kuvo[700], backgroundColor: colors.kuvo[50] },
}))
