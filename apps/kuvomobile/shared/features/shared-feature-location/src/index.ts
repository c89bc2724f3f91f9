import { AutocompleteSuggestions } from './AutocompleteSuggestions'
import { FailedLists } from './FailedLists'
import { useFindPlaces } from './useFindPlaces'
import { useListDepartments, useListMunicipality } from './useLists'

export type { AddressAutocompleteSuggestionsType } from './placeSuggestion'
export const FeatureLocationsHooks = { useListDepartments, useListMunicipality, useFindPlaces }
export const FeatureLocationsComponents = { AutocompleteSuggestions, FailedLists }
