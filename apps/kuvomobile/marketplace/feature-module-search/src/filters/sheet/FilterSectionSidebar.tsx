/*
 * Lists the sections as a column of tabs, highlights the active one and puts a check on those
 * where something is chosen. It stores nothing: a press hands the section's id to the parent, and
 * the highlight moves when that id comes back as activeSectionId.
 */
import { PRODUCT_SORTING_OPTIONS } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { FilterSectionType } from '../../vocabulary/filters'
import type { FilterSection } from './markChosen'

interface FilterSectionSidebarProps {
  sections: FilterSection[]
  activeSectionId?: string
  localProductSort: PRODUCT_SORTING_OPTIONS | ''
  onSectionChange: (id: string) => void
}

export function FilterSectionSidebar({
  sections,
  activeSectionId,
  localProductSort,
  onSectionChange,
}: FilterSectionSidebarProps) {
  const styles = useStyles()
  // Sorting by relevance counts as unsorted, just as '' does, so neither puts a check on the sort
  // tab.
  const isSorted = localProductSort !== '' && localProductSort !== PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC
  return (
    <ScrollView role="tablist" style={styles.sidebar}>
      {sections.map(({ id, name, type, anySelected }) => {
        const isActive = id === activeSectionId
        // The sort is kept apart from the filters, so its tab is marked by localProductSort and
        // ignores anySelected.
        const isMarked = type === FilterSectionType.SORT_BY ? isSorted : anySelected
        return (
          <Touchable
            key={id}
            role="tab"
            aria-selected={isActive}
            activeOpacity={0.7}
            onPress={() => onSectionChange(id)}
            style={[styles.item, isActive && styles.active]}
          >
            <Text.Title
              variant="group"
              color={isActive ? 'interactive' : 'neutral'}
              numberOfLines={2}
              style={styles.name}
            >
              {name}
            </Text.Title>
            <View testID={`badge-${id}`} style={styles.badge}>
              {isMarked && <Icon name="check-sm" size={16} color="interactive" />}
            </View>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}

/**
 * A ScrollView grows and shrinks by default; both are set to 0 to hold the column at 35%. The
 * skeleton in ProductFiltersBottomSheet has the same width, which keeps the columns in place when
 * sections arrive. The badge takes its 16 by 16 even when empty, so a check doesn't narrow the
 * name.
 */
const useStyles = makeStyles((theme) => ({
  sidebar: { width: '35%', flexGrow: 0, flexShrink: 0, backgroundColor: theme.ColorBackgroundBaseStrong },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: theme.Spacing4,
    paddingLeft: theme.Spacing16,
    paddingRight: theme.Spacing12,
    paddingVertical: theme.Spacing12,
    borderBottomWidth: 1,
    borderBottomColor: theme.ColorBorderBaseWeak,
  },
  active: {
    borderBottomWidth: 2,
    borderBottomColor: theme.ColorBorderPrimaryDefault,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  name: { flex: 1 },
  badge: { width: 16, height: 16 },
}))
