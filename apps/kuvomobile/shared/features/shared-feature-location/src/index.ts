import { AutocompleteSuggestions } from './AutocompleteSuggestions'
import { FailedLists } from './FailedLists'
import { useFindPlaces } from './useFindPlaces'
import { useFindMunicipality, useListDepartments, useListMunicipality } from './useLists'

export type { AddressAutocompleteSuggestionsType } from './placeSuggestion'
export const FeatureLocationsHooks = { useListDepartments, useListMunicipality, useFindPlaces, useFindMunicipality }
export const FeatureLocationsComponents = { AutocompleteSuggestions, FailedLists }
