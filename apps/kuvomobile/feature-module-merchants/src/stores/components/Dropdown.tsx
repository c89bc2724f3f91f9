import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { FieldFrame, pressBySpace } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import type { PlaceOption } from '../hooks/useFilterPhysicalStores'
import { DropdownOptions } from './DropdownOptions'

interface DropdownProps {
  label?: string
  options: string[]
  selectedOption: PlaceOption
  /** Called with the option and its place in the list. */
  onPress?: (name: string, code: number) => void
  error?: boolean
  errorLabel?: string
  /** There is nothing to choose from yet. */
  isDisabled?: boolean
}

/** A field that opens the list of what it can hold. */
export function Dropdown({
  label,
  options,
  selectedOption: { name, code },
  onPress,
  error = false,
  errorLabel = 'Error',
  isDisabled = false,
}: DropdownProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.filter' })
  const styles = useStyles()
  const listId = useId()
  const [isOpen, setOpen] = useState(false)
  function choose(option: string, position: number) {
    onPress?.(option, position)
    setOpen(false)
  }
  return (
    <View style={styles.column}>
      {label ? (
        <Typography variant="BodySmStrong" color="ColorTextBaseStrong">
          {label}
        </Typography>
      ) : null}
      <Pressable
        role="combobox"
        {...pressBySpace}
        aria-label={label ? `${label}, ${name}` : name}
        aria-expanded={isOpen}
        aria-controls={isOpen ? listId : undefined}
        disabled={isDisabled}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <FieldFrame status={isDisabled ? 'disabled' : error ? 'error' : 'active'} isFocused={isOpen}>
          <Typography
            variant="BodyMdDefault"
            color={isDisabled || code === -1 ? 'ColorTextBaseWeak' : 'ColorTextBaseStrong'}
            numberOfLines={1}
            style={styles.value}
          >
            {name}
          </Typography>
          <Icon name="chevron-down" size="sm" color="ColorIconBaseWeak" />
        </FieldFrame>
      </Pressable>
      {error && (
        <Typography role="alert" variant="CaptionSmDefault" color="ColorTextDangerDefault">
          {errorLabel}
        </Typography>
      )}
      <DropdownOptions
        id={listId}
        title={label}
        openModal={isOpen}
        options={options}
        selectedOption={code}
        selectedOptionLabel={name}
        closeLabel={t('close')}
        onChangeOption={choose}
        onClose={() => setOpen(false)}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { gap: theme.Spacing8 },
  field: { borderRadius: theme.BorderRadiusRound16 },
  value: { flex: 1 },
}))
