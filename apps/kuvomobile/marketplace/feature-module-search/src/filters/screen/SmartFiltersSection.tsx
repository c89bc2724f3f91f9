import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ContainedCheckbox } from '../controls/ContainedCheckbox'
import { useGroupModal } from '../modal/useGroupModal'
import { isOn, isToggle, toggled } from '../toggles'
import { type GenericFilter, smartFiltersBlacklist } from '../values'
import { Section } from './Section'
import { SmartFilterItem } from './SmartFilterItem'
import type { SmartFiltersState } from './useFiltersScreen'

interface SmartFiltersSectionProps {
  filters: GenericFilter[]
  smartFiltersState: SmartFiltersState
}

/** The filters that change with what was found. Most open their values. */
export function SmartFiltersSection({
  filters,
  smartFiltersState: { selectedSmartFilters, setSelectedSmartFilters },
}: SmartFiltersSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.smart-filters' })
  const openGroup = useGroupModal()
  const groups = filters.filter(({ key }) => !smartFiltersBlacklist.includes(key))
  if (groups.length === 0) return null

  /** With what was chosen on the page, which the answer doesn't know yet. */
  function withChoice(group: GenericFilter): GenericFilter {
    const changed = selectedSmartFilters.find(({ key }) => key === group.key)
    if (!changed) return group
    const isChosen = (wanted: string) => changed.values.some(({ value, selected }) => selected && value === wanted)
    return { ...group, values: group.values.map((each) => ({ ...each, selected: isChosen(each.value) })) }
  }
  const change = (group: GenericFilter) =>
    setSelectedSmartFilters((changed) => [...changed.filter(({ key }) => key !== group.key), group])
  return (
    <Section title={t('title')}>
      <View style={{ gap: 8 }}>
        {groups
          .map(withChoice)
          .map((group) =>
            isToggle(group) ? (
              <ContainedCheckbox
                key={group.key}
                label={group.name}
                value={isOn(group)}
                onPress={() => change(toggled(group))}
              />
            ) : (
              <SmartFilterItem
                key={group.key}
                text={group.name}
                badgeNumber={group.values.filter(({ selected }) => selected).length}
                onPress={() => openGroup(group, change)}
              />
            ),
          )}
      </View>
    </Section>
  )
}
