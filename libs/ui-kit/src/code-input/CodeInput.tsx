import { IconName } from '@kuvo/ui-icons'
import { makeStyles, useReducedMotion, useTheme } from '@kuvo/ui-theme'
import { type ComponentRef, type Ref, useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { getFieldColors, getFieldRing } from '../field/look'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'
import { toCode } from './toCode'

export interface CodeInputProps extends Pick<TextInputProps, 'autoFocus' | 'testID'> {
  /** What a screen reader calls the field; nobody sees it. */
  label: string
  value: string
  onChange: (code: string) => void
  /** The last digit is there. */
  onComplete?: (code: string) => void
  length?: number
  /** What is wrong and how to mend it, right under the boxes. */
  error?: string | null
  disabled?: boolean
  ref?: Ref<ComponentRef<typeof TextInput>>
}

/** A one-time code in boxes. Underneath lies one ordinary field, so that pasting and the phone's suggestion work. */
export function CodeInput({
  label,
  value,
  onChange,
  onComplete,
  length = 6,
  error,
  disabled = false,
  ...rest
}: CodeInputProps) {
  const { uiKit } = useTheme()
  const styles = useStyles()
  const [isFocused, setIsFocused] = useState(false)
  const state = (disabled && 'disabled') || (error && 'error') || 'active'
  const current = Math.min(value.length, length - 1)

  function change(text: string) {
    const code = toCode(text, length)
    if (code === value) return
    onChange(code)
    if (code.length === length) onComplete?.(code)
  }

  return (
    <View style={styles.container}>
      <View>
        <View aria-hidden style={styles.boxes}>
          {Array.from({ length }, (_, index) => {
            const isCurrent = isFocused && !disabled && index === current
            const look = isCurrent && state === 'active' ? 'focused' : state
            return (
              <View
                key={index}
                style={[
                  styles.box,
                  getFieldColors(uiKit, look),
                  isCurrent && [styles.current, getFieldRing(uiKit, look)],
                ]}
              >
                {value[index] ? (
                  <Text.Title variant="screen" intensity={disabled ? '600' : '900'} maxFontSizeMultiplier={1.3}>
                    {value[index]}
                  </Text.Title>
                ) : (
                  isCurrent && <Caret color={getFieldColors(uiKit, look).borderColor} />
                )}
              </View>
            )
          })}
        </View>
        <TextInput
          accessibilityLabel={label}
          inputMode="numeric"
          autoComplete="one-time-code"
          autoCorrect={false}
          caretHidden
          editable={!disabled}
          value={value}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          {...rest}
          style={styles.field}
        />
      </View>
      {error ? (
        <View aria-live="polite" style={styles.error}>
          <Icon name={IconName.Alert} size={20} color="danger" intensity="700" style={styles.glyph} />
          <Text.Body variant="large" color="danger" intensity="700">
            {error}
          </Text.Body>
        </View>
      ) : null}
    </View>
  )
}

function Caret({ color }: { color: string }) {
  const isStill = useReducedMotion()
  return <Animated.View style={[caret, { backgroundColor: color }, !isStill && blinking]} />
}

const caret = { width: 2, height: 28, borderRadius: 1 }
const blinking = {
  animationName: { '0%, 49%': { opacity: 1 }, '50%, 100%': { opacity: 0 } },
  animationDuration: 1060,
  animationIterationCount: 'infinite' as const,
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  container: { gap: spacing[3] },
  boxes: { flexDirection: 'row', gap: spacing[2] },
  box: {
    flex: 1,
    maxWidth: 56,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: borderRadius.lg,
  },
  error: { flexDirection: 'row', gap: spacing[2] },
  glyph: { marginTop: 2 },
  current: { borderWidth: 2, backgroundColor: colors.neutral[50] },
  // Its own text is out of sight and tiny: wherever a finger lands, writing goes on at the end.
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: 'transparent',
    caretColor: 'transparent',
    fontSize: 1,
    outlineColor: 'transparent',
  } as object,
}))
