/*
 * Offers the search sources as radio buttons in a modal. A press changes a local choice, which
 * goes to the caller once it is applied. No reset is passed to the frame, so its reset button is
 * left out.
 */
import type { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ContainedRadioButton } from '../controls/ContainedRadioButton'
import { sources } from '../sources'
import { ChoiceModal } from './ChoiceModal'

interface SourceModalProps {
  source: MARKETPLACE_FILTER_SOURCE
  hideModal: () => void
  onApply: (source: MARKETPLACE_FILTER_SOURCE) => void
}

export function FiltersSourceModalContent({ source, hideModal, onApply }: SourceModalProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters' })
  // Begins with the source in use, so applying at once hands the same one back.
  const [chosen, setChosen] = useState(source)
  return (
    <ChoiceModal
      title={t('source.title')}
      onApply={() => {
        hideModal()
        onApply(chosen)
      }}
    >
      <View role="radiogroup" style={{ gap: 8 }}>
        {sources.map(({ value, label }) => (
          <ContainedRadioButton
            key={value}
            label={t(`button-group.${label}`)}
            value={value === chosen}
            onPress={() => setChosen(value)}
          />
        ))}
      </View>
    </ChoiceModal>
  )
}
