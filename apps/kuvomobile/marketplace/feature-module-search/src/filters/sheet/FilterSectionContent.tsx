/*
 * Shows the pane of one section: its name as a heading, and below it the controls that its type
 * calls for. The filters, the sort and the search text come in as props, and changes go back up
 * through the callbacks, so this code only routes between the sheet and the sections.
 */
import type { PRODUCT_SORTING_OPTIONS, SearchFilter } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView } from 'react-native'
import { FilterSectionType } from '../../vocabulary/filters'
import { CategoryFilterSection } from './CategoryFilterSection'
import type { ChangeList } from './changeList'
import { FeaturedFiltersSection } from './FeaturedFiltersSection'
import { GenericFilterSection } from './GenericFilterSection'
import type { FilterSection } from './markChosen'
import { PriceFilterSection } from './PriceFilterSection'
import { SortBySection } from './SortBySection'

interface FilterSectionContentProps {
  section: FilterSection
  /** What is chosen in the sheet. */
  filters: SearchFilter[]
  currentSort: PRODUCT_SORTING_OPTIONS | ''
  searchTerm: string
  /**
   * The price section is the one that passes isTyping: true for edits in its fields, false for its
   * chips and for swapped ends.
   */
  onFiltersChange: (changes: ChangeList, isTyping?: boolean) => void
  onSortingChange: (sort: PRODUCT_SORTING_OPTIONS) => void
  onSearchTermChange: (text: string) => void
}

/**
 * The id as key makes React mount the pane anew when the section changes, so local state inside a
 * section is lost along with the scroll offset. With 'handled', a chip or checkbox takes a tap
 * while the keyboard is open; by default that tap would just close the keyboard.
 */
export function FilterSectionContent(props: FilterSectionContentProps) {
  const styles = useStyles()
  const { id, name } = props.section
  return (
    // Each section begins at its top.
    <ScrollView key={id} keyboardShouldPersistTaps="handled" style={styles.pane} contentContainerStyle={styles.content}>
      <Text.Title variant="subsection" role="heading">
        {name}
      </Text.Title>
      <Section {...props} />
    </ScrollView>
  )
}

function Section({ section, filters, onFiltersChange, ...rest }: FilterSectionContentProps) {
  const changes = { onFiltersChange }
  switch (section.type) {
    case FilterSectionType.FEATURED:
      return <FeaturedFiltersSection filters={section.filters} {...changes} />
    // Changes are sent under filterKey, and a section without a key goes by its id.
    case FilterSectionType.GENERIC:
      return (
        <GenericFilterSection
          values={section.values}
          filterKey={section.key ?? section.id}
          placeholderText={section.placeholder}
          searchTerm={rest.searchTerm}
          onSearchTermChange={rest.onSearchTermChange}
          {...changes}
        />
      )
    case FilterSectionType.PRICE_SELECTION:
      return <PriceFilterSection priceRange={section.priceRange} filters={filters} {...changes} />
    case FilterSectionType.CATEGORY_SELECTION:
      return <CategoryFilterSection categories={section.categories} filters={filters} {...changes} />
    case FilterSectionType.SORT_BY:
      return (
        <SortBySection
          options={section.options}
          currentSort={rest.currentSort}
          onSortingChange={rest.onSortingChange}
        />
      )
    // An unlisted type leaves the heading with nothing below it.
    default:
      return null
  }
}

const useStyles = makeStyles((theme) => ({
  pane: { flex: 1 },
  content: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing20, paddingVertical: theme.Spacing24 },
}))
