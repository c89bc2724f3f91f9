import { SelectorList, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { useFieldLooks } from '@kuvo/ui-primitives'
import { borderRadius, spacing } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { BankOption } from './accountData'

interface PickerProps {
  banks: readonly BankOption[]
  selectedCode: string
  onSelect: (code: string) => void
  hasError: boolean
  accessibilityLabel: string
  accessibilityHint?: string
}

/** The banks unfold below, on the same page. */
export function BankPicker({
  banks,
  selectedCode,
  onSelect,
  hasError,
  accessibilityLabel,
  accessibilityHint,
}: PickerProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.bank-form.bank-picker',
  })
  const looks = useFieldLooks()
  const [isOpen, setIsOpen] = useState(false)
  const selected = banks.find(({ code }) => code === selectedCode)
  return (
    <View style={styles.picker}>
      <Touchable
        role="button"
        aria-expanded={isOpen}
        accessibilityLabel={`${accessibilityLabel}: ${selected?.name ?? t('placeholder')}`}
        accessibilityHint={accessibilityHint}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.trigger, looks[hasError ? 'error' : isOpen ? 'focused' : 'active']]}
      >
        <Text.Body variant="large" intensity={selected ? 'strong' : '400'} style={styles.name}>
          {selected?.name ?? t('placeholder')}
        </Text.Body>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
      </Touchable>
      {isOpen && (
        <SelectorList.Root role="menu">
          <SelectorList.Items
            data={banks}
            keyExtractor={({ code }) => code}
            renderItem={({ code, name }) => (
              <SelectorList.Item
                role="menuitem"
                aria-selected={code === selectedCode}
                onPress={() => {
                  onSelect(code)
                  setIsOpen(false)
                }}
              >
                <Text.Body variant="large" intensity={code === selectedCode ? 'strong' : undefined} style={styles.name}>
                  {name}
                </Text.Body>
                {code === selectedCode && <Icon name="check" size={20} color="kuvo" intensity="700" />}
              </SelectorList.Item>
            )}
          />
        </SelectorList.Root>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { gap: spacing[2] },
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    gap: spacing[2],
    paddingHorizontal: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius.xl,
  },
  name: { flex: 1 },
})
