/*
 * Puts the filter sheet together: a header, the sidebar of sections beside the pane of the active
 * one, and a footer to clear, apply or retry. Filters takes its state and actions from
 * useProductFiltersBottomSheet and hands them to these parts, so that they all work on the same
 * filters, sort and count. Changes made in the pane go back to that hook, and its next answer
 * redraws the sheet.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { Touchable, WithDismissKeyboardView } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CreditSheet } from '../CreditSheet'
import { FilterFooter } from './FilterFooter'
import { FilterSectionContent } from './FilterSectionContent'
import { FilterSectionSidebar } from './FilterSectionSidebar'
import { useProductFiltersBottomSheet } from './useProductFiltersBottomSheet'

interface ProductFiltersBottomSheetProps {
  ref: RefObject<BottomSheetModal | null>
  /** The section that it opens on. */
  sectionId?: string | null
}

/**
 * The close button dismisses through the ref that the provider presents with, and does nothing
 * while no sheet is attached to it. With content panning off, a drag over the content scrolls a
 * column and doesn't move the sheet.
 */
export const ProductFiltersBottomSheet = ({ ref, sectionId }: ProductFiltersBottomSheetProps) => (
  <CreditSheet
    ref={ref}
    testID="product-filters"
    fullScreen
    dismissible
    showBackdrop
    hideHeader
    // Both columns scroll.
    enableContentPanningGesture={false}
    keyboardBlurBehavior="restore"
  >
    <Filters sectionId={sectionId} onClose={() => ref.current?.dismiss()} />
  </CreditSheet>
)

interface FiltersProps {
  sectionId?: string | null
  onClose: () => void
}

/**
 * The hook receives the props whole, so it has onClose as well as the section to open on.
 */
function Filters(props: FiltersProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.bottom-sheet' })
  const styles = useStyles()
  const sheet = useProductFiltersBottomSheet(props)
  // The sections depend on active, not on isLoading: those already there stay visible during a
  // load or after a failure. Without an active section the skeleton stands in, unless loading
  // failed; then the body is empty and the message below it explains why.
  const { active, isFailed, isLoading } = sheet
  // The loader lies inside the body, so it covers both columns but not the header or footer. The
  // footer picks its button by whether onRetry is there, which is why it is passed only after a
  // failure.
  return (
    <WithDismissKeyboardView style={styles.sheet}>
      <View style={styles.header}>
        <Text.Title variant="section" role="heading">
          {t('title')}
        </Text.Title>
        <Touchable aria-label={t('close')} onPress={props.onClose} style={styles.close}>
          <Icon name="close" intensity="strong" />
        </Touchable>
      </View>
      <View style={styles.body}>
        {active ? (
          <>
            <FilterSectionSidebar
              sections={sheet.sections}
              activeSectionId={active.id}
              localProductSort={sheet.sort}
              onSectionChange={sheet.showSection}
            />
            <FilterSectionContent
              section={active}
              filters={sheet.filters}
              currentSort={sheet.sort}
              searchTerm={sheet.searchText}
              onFiltersChange={sheet.changeFilters}
              onSortingChange={sheet.changeSort}
              onSearchTermChange={sheet.changeSearchText}
            />
            {isLoading && (
              // Whoever chooses quickly doesn't wait for it.
              <View style={styles.overlay}>
                <Loader />
              </View>
            )}
          </>
        ) : (
          !isFailed && <SectionsSkeleton />
        )}
      </View>
      {isFailed && (
        <View role="alert" style={styles.failure}>
          <Text.Title>{t('failed.title')}</Text.Title>
          <Text.Body>{t('failed.description')}</Text.Body>
        </View>
      )}
      <FilterFooter
        resultsCount={sheet.resultsCount}
        isLoading={isLoading}
        isClearDisabled={sheet.isClearDisabled}
        onClearFilters={sheet.clear}
        onApplyFilters={sheet.apply}
        onRetry={isFailed ? sheet.retry : undefined}
      />
    </WithDismissKeyboardView>
  )
}

/**
 * Placeholder rows for each column. The list is fixed, so the numbers can serve as keys.
 */
const rows = [0, 1, 2, 3, 4, 5]

/**
 * A fragment keeps both columns direct children of the body, whose row direction sets them side by
 * side.
 */
function SectionsSkeleton() {
  const styles = useStyles()
  return (
    <>
      <View style={styles.waitingSidebar}>
        {rows.map((row) => (
          <Skeleton key={row} style={styles.waitingRow} />
        ))}
      </View>
      <View style={styles.waitingPane}>
        {rows.map((row) => (
          <Skeleton key={row} style={styles.waitingRow} />
        ))}
      </View>
    </>
  )
}

/**
 * With pointerEvents 'none' on the overlay, taps reach the controls beneath it during a load;
 * without it they would be blocked until the loader goes. The waiting columns repeat the widths of
 * the real ones, 35% and the rest, so the layout doesn't jump. The close button's negative margin
 * shifts its 40 by 40 touch area outwards, which brings the centred icon closer to the edge.
 */
const useStyles = makeStyles((theme) => ({
  // From edge to edge of the sheet, which keeps its content inside margins.
  sheet: { flex: 1, marginHorizontal: -theme.Spacing24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.Spacing24,
    paddingBottom: theme.Spacing16,
  },
  close: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', marginRight: -theme.Spacing8 },
  body: {
    flex: 1,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
  },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withAlpha('#ffffff', 0.6),
    pointerEvents: 'none',
  },
  failure: { gap: theme.Spacing4, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  waitingSidebar: { width: '35%', gap: theme.Spacing16, padding: theme.Spacing20 },
  waitingPane: { flex: 1, gap: theme.Spacing16, padding: theme.Spacing20 },
  waitingRow: { height: 24 },
}))
