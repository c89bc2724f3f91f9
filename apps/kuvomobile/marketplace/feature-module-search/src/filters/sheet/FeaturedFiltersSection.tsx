/*
 * Draws a toggle chip for each featured filter and reports a press as a single change: the
 * filter's key with 'true' or ''. Whether a chip is on is read from the filter's own values, so it
 * looks different only after the parent passes updated filters.
 */
import { ChipFilters, ChipFilterVariant } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { mapIconUrlToIconName } from '../mapIconUrlToIconName'
import type { ChangeList } from './changeList'
import type { FilterSection } from './markChosen'

interface FeaturedFiltersSectionProps {
  filters?: FilterSection['filters']
  onFiltersChange: (changes: ChangeList) => void
}

/** Switches, each on or off. */
export function FeaturedFiltersSection({ filters, onFiltersChange }: FeaturedFiltersSectionProps) {
  const styles = useStyles()
  if (!filters?.length) return null
  return (
    <View style={styles.chips}>
      {filters.map(({ key, name, iconUrl, values }) => {
        // Only a selected 'true' counts. With a selected 'false' the chip is off, and a press
        // sends 'true'.
        const isActive = values.some(({ value, selected }) => value === 'true' && selected)
        return (
          <ChipFilters
            key={key}
            variant={ChipFilterVariant.TOGGLE}
            label={name}
            startIcon={mapIconUrlToIconName(iconUrl)}
            isActive={isActive}
            onPress={() => onFiltersChange([{ key, value: isActive ? '' : 'true' }])}
          />
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ chips: { gap: theme.Spacing12 } }))
