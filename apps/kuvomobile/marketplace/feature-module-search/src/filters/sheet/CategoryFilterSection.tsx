/*
 * Draws the categories as two groups of chips: the path chosen so far, and below it what can be
 * chosen next. Both are worked out from the filters that the parent passes in, so no choice is
 * kept here between renders. A press on either group goes through toggle, which turns the new
 * selection into a list of changes for the parent; the chips follow once new filters come back
 * down.
 */
import type { SearchFilter } from '@kuvo/shared-state'
import { ChipFilters, ChipFilterVariant } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { categoriesIn, categoryStepsOf, toggleCategory } from '../categories/categorySteps'
import { allCategoryKeys, mergeCategoriesFiltersForStoreDispatch } from '../mergeFilters'
import type { FilterCategory, LevelledCategory } from '../values'
import type { ChangeList } from './changeList'

interface CategoryFilterSectionProps {
  categories?: readonly FilterCategory[] | null
  filters: SearchFilter[]
  onFiltersChange: (changes: ChangeList) => void
}

/** The way to where somebody is, which leads back too, and what can be chosen there. */
export function CategoryFilterSection({ categories, filters, onFiltersChange }: CategoryFilterSectionProps) {
  const styles = useStyles()
  // The prop is readonly and may be missing or null, so the helpers get an array of their own,
  // empty when there are no categories.
  const tree = [...(categories ?? [])]
  const selected = categoriesIn(filters, tree)
  const { path, next } = categoryStepsOf(tree, selected)
  function toggle(category: LevelledCategory, isOn: boolean) {
    const chosen = mergeCategoriesFiltersForStoreDispatch({
      categories: toggleCategory(selected, category, isOn),
      searchFiltersToQuery: filters,
      skipMerge: true,
    })
    // Category keys that the new choice doesn't mention still go out, as '', so that stepping back
    // to a higher level also reports the deeper ones as cleared.
    onFiltersChange([...allCategoryKeys.map((key) => ({ key, value: '' })), ...chosen])
  }
  return (
    <View style={styles.section}>
      {path.length > 0 && (
        <View style={styles.chips}>
          {path.map((category) => (
            <ChipFilters
              key={`${category.level}-${category.id}`}
              variant={ChipFilterVariant.BREADCRUMB}
              label={category.name}
              isActive
              onPress={() => toggle(category, false)}
            />
          ))}
        </View>
      )}
      <View style={styles.chips}>
        {next.map((category) => (
          <ChipFilters
            key={category.id}
            variant={ChipFilterVariant.CATEGORY}
            label={category.name}
            isActive={category.selected}
            onPress={() => toggle(category, !category.selected)}
          />
        ))}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
}))
