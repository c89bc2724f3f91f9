import { SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { ButtonGroup } from '@kuvo/ui-components'
import { KuvoV1Light } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'
import { useDispatch } from 'react-redux'
import { sources } from '../sources'
import { useAppliedSearch } from '../useAppliedSearch'
import { usePurpose } from './usePurpose'

/** Everything, products or stores: applied at once, so that the page below offers what fits. */
export function FilterModeSelector() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.button-group' })
  const dispatch = useDispatch()
  const { width } = useWindowDimensions()
  const { filtersSource } = useAppliedSearch()
  const isExploring = usePurpose() === 'exploring'
  const present = sources.findIndex(({ value }) => value === filtersSource)
  const optionWidth = (width - 2 * KuvoV1Light.Spacing24) / sources.length
  return (
    <ButtonGroup.Root
      defaultIndex={isExploring ? 0 : Math.max(0, present)}
      onChange={(index) => {
        const chosen = sources[index]
        if (chosen) dispatch(SEARCH_AND_FILTERS_ACTIONS.setFiltersSource(chosen.value))
      }}
    >
      {sources.map(({ value, label }) => (
        <ButtonGroup.Option key={value} style={{ width: optionWidth }}>
          {t(label)}
        </ButtonGroup.Option>
      ))}
    </ButtonGroup.Root>
  )
}
