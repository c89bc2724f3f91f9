import { ItemList } from '@kuvo/ui-components'
import { ComponentColorScheme } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet } from 'react-native'
import { FailedLists } from './FailedLists'
import type { AddressAutocompleteSuggestionsType } from './placeSuggestion'
import { useFindPlaces } from './useFindPlaces'

interface AutocompleteSuggestionsProps {
  /** The address as it is written so far, with its municipality and department. */
  value?: string
  onSelect?: (place: AddressAutocompleteSuggestionsType) => void
}

/** The places that an address may mean. The way past them is the screen's own. */
export function AutocompleteSuggestions({ value = '', onSelect }: AutocompleteSuggestionsProps) {
  const { t } = useTranslation('shared-feature-location')
  const places = useFindPlaces(value)
  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
      <FailedLists lists={[places]} text={t('places-failed')} />
      <ItemList
        items={places.data}
        variant={ComponentColorScheme.SUBTLE}
        withSeparator={false}
        onPress={(place) => {
          onSelect?.(place)
          places.removePlaces()
        }}
      />
    </ScrollView>
  )
}

// As high as its rows: the way past them belongs right below.
const styles = StyleSheet.create({ list: { flexGrow: 0 } })
