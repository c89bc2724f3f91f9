/*
 * Lets people pick top-level categories as chips and apply them to the store search together.
 * Presses change only a local draft, `selected`; the button merges that draft into the applied
 * filters and then closes the sheet. Closing it in another way leaves the applied search as it
 * was.
 */
import { ChipFilters, ChipFilterVariant } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { categoriesIn, categoryStepsOf, isSameCategory, toggleCategory } from '../filters/categories/categorySteps'
import { extractCategories, mergeCategoriesFiltersForStoreDispatch } from '../filters/mergeFilters'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import type { FilterCategory } from '../filters/values'

interface CategoriesContentProps {
  categories: FilterCategory[]
  closeFilters: () => void
}

/** Any number of departments. */
export function CategoriesContent({ categories, closeFilters }: CategoriesContentProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.categories' })
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const { searchFiltersToQuery, apply } = useAppliedSearch()
  // Read from the applied filters once, on mount. Later changes to those filters don't overwrite a
  // draft in progress.
  const [selected, setSelected] = useState(() => categoriesIn(searchFiltersToQuery, categories))
  // The path is worked out again from the draft on each render, so the chips follow each press at
  // once.
  const { path } = categoryStepsOf(categories, selected)
  function applyCategories() {
    // Merged with the filters already applied, because `apply` is given one combined result rather
    // than the categories alone.
    apply(mergeCategoriesFiltersForStoreDispatch({ categories: selected, searchFiltersToQuery }))
    closeFilters()
  }
  // The chips scroll within half the window's height, so the button stays below them: 400 points
  // at most in a window of 800.
  return (
    <View style={styles.content}>
      <Text.Title variant="section">{t('title')}</Text.Title>
      <ScrollView style={{ maxHeight: height * 0.5 }} contentContainerStyle={styles.chips}>
        {extractCategories(categories, 1).map((category) => {
          // Compared with `isSameCategory` instead of by reference, since the draft's entries
          // needn't be the same objects as those in `categories`. A press asks for the opposite of
          // this state.
          const isActive = path.some((one) => isSameCategory(one, category))
          return (
            <ChipFilters
              key={category.id}
              variant={ChipFilterVariant.CATEGORY}
              label={category.name}
              isActive={isActive}
              onPress={() => setSelected(toggleCategory(selected, category, !isActive))}
            />
          )
        })}
      </ScrollView>
      <Button.Primary isFullWidth onPress={applyCategories}>
        {t('cta')}
      </Button.Primary>
    </View>
  )
}

/**
 * Chips wrap onto further rows, so the list grows downwards and not sideways.
 */
const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
}))
