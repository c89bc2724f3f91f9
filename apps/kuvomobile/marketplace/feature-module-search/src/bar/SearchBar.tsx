import { BackBesideSearch } from '@kuvo/feature-module-shop-front'
import { Input } from '@kuvo/ui-kit'
import { FieldFrame } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ComponentRef, ReactNode, RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { type TextInput, View } from 'react-native'

export interface SearchBarProps {
  value: string
  onChangeText: (text: string) => void
  onSubmit: () => void
  onClear: () => void
  onFocus: () => void
  /** Without it there is nowhere to go back to. */
  onBack?: (() => void) | null
  inputRef: RefObject<ComponentRef<typeof TextInput> | null>
  autoFocus?: boolean
  /** Beside the field. */
  children?: ReactNode
}

/** Where people write what they look for. */
export function SearchBar({
  value,
  onChangeText,
  onSubmit,
  onClear,
  onFocus,
  onBack,
  inputRef,
  autoFocus,
  children,
}: SearchBarProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      {onBack && <BackBesideSearch aria-label={t('back')} onPress={onBack} />}
      <FieldFrame style={[styles.bar, children ? styles.beside : undefined]}>
        <Input
          ref={inputRef}
          autoFocus={autoFocus}
          placeholder={t('placeholder')}
          leftIcon="search"
          rightIcon={value ? 'close' : undefined}
          onRightIconPress={onClear}
          value={value}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onSubmitEditing={onSubmit}
          returnKeyType="search"
          enterKeyHint="search"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={100}
        />
        {children}
      </FieldFrame>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  bar: { flex: 1, height: 50, boxShadow: elevation.card },
  beside: { paddingRight: theme.Spacing4 },
}))
