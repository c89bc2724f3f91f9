/*
 * Frames the bottom sheet in which stores are narrowed by category or sorted. `filterType` picks
 * the content, and the close button and both contents report through the same `onClose`. That
 * callback doesn't dismiss anything here: the owner has to do so through `ref`, after which
 * `onDismiss` tells that the sheet is gone.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { Button, Icon } from '@kuvo/ui-kit'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CreditSheet } from '../filters/CreditSheet'
import type { FilterCategory } from '../filters/values'
import { QuickFilterStoreType } from '../vocabulary/filters'
import { CategoriesContent } from './CategoriesContent'
import { SortByContent } from './SortByContent'

interface StoreFiltersBottomSheetProps {
  /** Presents the sheet and dismisses it. */
  ref: RefObject<BottomSheetModal | null>
  /**
   * While it is undefined, or a type other than the two handled below, the sheet has its header
   * but no content.
   */
  filterType?: QuickFilterStoreType
  /**
   * Read only for the categories content; when left out, that gets an empty list.
   */
  categories?: FilterCategory[]
  /** The close button was pressed, or the choice applied. */
  onClose: () => void
  /** The sheet has closed, in whichever way. */
  onDismiss?: () => void
}

export function StoreFiltersBottomSheet({
  ref,
  filterType,
  categories = [],
  onClose,
  onDismiss,
}: StoreFiltersBottomSheetProps) {
  // The empty View in the header holds the left end, so that `space-between` pushes the close
  // button to the right.
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.bottom-sheet' })
  return (
    <CreditSheet
      ref={ref}
      testID="store-filters"
      enableDynamicSizing
      showBackdrop
      dismissible
      handleComponent={null}
      keyboardBlurBehavior="restore"
      onDismiss={onDismiss}
      headerComponent={
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <View />
          <Button.Ghost isSquare aria-label={t('close')} onPress={onClose}>
            <Icon name="close" size={24} color="interactive" />
          </Button.Ghost>
        </View>
      }
    >
      {filterType === QuickFilterStoreType.CATEGORIES && (
        <CategoriesContent categories={categories} closeFilters={onClose} />
      )}
      {filterType === QuickFilterStoreType.SORT_BY && <SortByContent closeFilters={onClose} />}
    </CreditSheet>
  )
}

StoreFiltersBottomSheet.displayName = 'StoreFiltersBottomSheet'
