import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Button, Icon, Input, RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { type DropdownOption, type DropdownProps, useDropdownModal } from './useDropdownModal'

interface DropdownModalProps<Option extends DropdownOption> extends DropdownProps<Option> {
  title: string
}

/** One of many, found by a few letters. */
export function DropdownModal<Option extends DropdownOption>({ title, ...list }: DropdownModalProps<Option>) {
  const styles = useStyles()
  const modal = useDropdownModal(list)
  const t = modal.checkoutTranslator
  return (
    <View style={styles.modal}>
      <Text.Title variant="screen">{title}</Text.Title>
      <View>
        <Input
          accessibilityLabel={t('filter')}
          placeholder={modal.isFocused ? '' : t('filter')}
          value={modal.filterText}
          onChangeText={modal.handleFilterChange}
          onFocus={modal.handleFilterFocus}
          onBlur={modal.handleFilterBlur}
        />
        {modal.filterText !== '' && (
          <Touchable aria-label={t('clear')} onPress={modal.handleFilterClear} style={styles.control}>
            <Icon name={IconName.Close} size={16} />
          </Touchable>
        )}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
        <View role="radiogroup" aria-label={title} style={styles.options}>
          {modal.filteredItems.map(({ label, value = label }) => (
            <RadioButton
              key={value}
              value={String(value)}
              checked={String(value) === modal.selectedValue}
              onValueChange={modal.handleValueChange}
              style={styles.option}
            >
              <Text.Body variant="large">{label}</Text.Body>
            </RadioButton>
          ))}
        </View>
      </ScrollView>
      <Button.Primary isFullWidth onPress={modal.handleClose}>
        {t('choose')}
      </Button.Primary>
    </View>
  )
}

const useStyles = makeStyles(() => ({
  modal: { flexShrink: 1, gap: 16, maxHeight: 611 },
  control: { position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center' },
  content: { flexShrink: 1, minWidth: '100%' },
  options: { gap: 4 },
  option: { paddingVertical: 12, paddingHorizontal: 16 },
}))
