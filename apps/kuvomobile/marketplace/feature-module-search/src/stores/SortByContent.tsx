/*
 * Offers the store sortings as radio buttons with a button to confirm. The choice stays in local
 * state while the user tries the options, and reaches the shared search state only when it is
 * applied.
 */
import { SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Button, RadioButton, Text } from '@kuvo/ui-kit'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import { getStoreSortingOptions } from './getStoreSortingOptions'

export function SortByContent({ closeFilters }: { closeFilters: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { storeSort } = useAppliedSearch()
  // The applied sorting is only the starting value: if it changes while this is mounted, `chosen`
  // doesn't follow.
  const [chosen, setChosen] = useState(storeSort)
  // Stores the choice and then asks the owner to close. Closing in another way dispatches nothing,
  // so the choice is dropped when this content unmounts.
  function apply() {
    dispatch(SEARCH_AND_FILTERS_ACTIONS.setStoreSort(chosen))
    closeFilters()
  }
  // The row and its radio button both set the same value, so it makes no difference which of them
  // takes the press, or whether both do.
  return (
    <View style={styles.content}>
      <Text.Title variant="section">{t('sort-modal.title')}</Text.Title>
      <View role="radiogroup">
        {getStoreSortingOptions(t).map(({ sort, label }) => (
          <Touchable key={`${label}-${sort}`} {...byTouchAlone} onPress={() => setChosen(sort)} style={styles.row}>
            <Text.Body variant="large" intensity="strong">
              {label}
            </Text.Body>
            <RadioButton aria-label={label} value={sort} checked={sort === chosen} onValueChange={setChosen} />
          </Touchable>
        ))}
      </View>
      <Button.Primary isFullWidth onPress={apply}>
        {t('sort-modal.cta')}
      </Button.Primary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: theme.Size48 },
}))
