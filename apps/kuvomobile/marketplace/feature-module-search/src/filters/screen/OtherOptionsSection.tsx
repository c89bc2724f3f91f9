import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ContainedCheckbox } from '../controls/ContainedCheckbox'
import { type GenericFilter, onlyTrue, otherOptionsWhitelist } from '../values'
import { Section } from './Section'
import type { OtherOptionsState } from './useFiltersScreen'

interface OtherOptionsSectionProps {
  filters?: GenericFilter[]
  otherOptionsState: OtherOptionsState
}

export function OtherOptionsSection({
  filters = [],
  otherOptionsState: { selectedOtherOptions, setSelectedOtherOptions },
}: OtherOptionsSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.other-options' })
  const options = filters.filter(({ key }) => otherOptionsWhitelist.includes(key))
  return (
    <Section title={t('title')} description={t('description')}>
      <View style={{ gap: 8 }}>
        {options.map((option) => {
          const isSelected = selectedOtherOptions.some(({ key }) => key === option.key)
          const toggle = () =>
            setSelectedOtherOptions((selected) => {
              const others = selected.filter(({ key }) => key !== option.key)
              return isSelected ? others : [...others, onlyTrue(option)]
            })
          return <ContainedCheckbox key={option.key} label={option.name} value={isSelected} onPress={toggle} />
        })}
      </View>
    </Section>
  )
}
