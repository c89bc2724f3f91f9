import { useState } from 'react'
import type { PlaceFilter } from '../sortStores'

export interface PlaceOption {
  name: string
  /** Its place in the list; -1 for nothing chosen. */
  code: number
}

interface Filter {
  initialStateCity: PlaceOption
  initialStateDepartament: PlaceOption
  /** Each city with the name of its department. */
  optionsCity: { name: string; city?: { name: string } | null }[]
  /** Null when the filter is taken away. */
  actionOnFilter: (filter: PlaceFilter | null) => void
}

/** Narrows stores to a department and a city of it. */
export function useFilterPhysicalStores({
  initialStateCity,
  initialStateDepartament,
  optionsCity,
  actionOnFilter,
}: Filter) {
  const [toggleColapse, setToggleColapse] = useState(false)
  const [selectedOptionDep, setDepartment] = useState(initialStateDepartament)
  const [selectedOptionCity, setCity] = useState(initialStateCity)
  const [filterClicked, setFilterClicked] = useState(false)
  const dptoSelected = selectedOptionDep.code !== -1
  const citySelected = selectedOptionCity.code !== -1
  const cities = optionsCity.flatMap(({ name, city }) => (city && name === selectedOptionDep.name ? [city.name] : []))

  return {
    toggleColapse,
    selectedOptionDep,
    selectedOptionCity,
    filterClicked,
    dptoSelected,
    citySelected,
    filterApplied: dptoSelected && citySelected && filterClicked,
    /** The names of the chosen department's cities, once there is one. */
    cityFiltered: dptoSelected ? [...new Set(cities)] : [],
    toggleCollapseContent: () => setToggleColapse((isOpen) => !isOpen),
    pressDepartment(name: string, code: number) {
      setFilterClicked(false)
      setDepartment({ name, code })
      setCity(initialStateCity)
    },
    pressCity(name: string, code: number) {
      setFilterClicked(false)
      setCity({ name, code })
    },
    filterAction() {
      setFilterClicked(true)
      if (!dptoSelected || !citySelected) return
      setToggleColapse(false)
      actionOnFilter({ department: selectedOptionDep.name, city: selectedOptionCity.name })
    },
    clearAction() {
      setDepartment(initialStateDepartament)
      setCity(initialStateCity)
      setFilterClicked(false)
      actionOnFilter(null)
      setToggleColapse(false)
    },
  }
}
