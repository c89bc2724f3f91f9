import { BaseTextInput, FieldMessage, useFieldLooks, useFieldRings } from '@kuvo/ui-primitives'
import { makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { type ComponentRef, type Ref, useState } from 'react'
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native'
import Animated from 'react-native-reanimated'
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
  const looks = useFieldLooks()
  const rings = useFieldRings()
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
              <View key={index} style={[styles.box, looks[look], isCurrent && [styles.current, rings[state]]]}>
                {value[index] ? (
                  <Text.Title variant="screen" intensity={disabled ? '600' : '900'}>
                    {value[index]}
                  </Text.Title>
                ) : (
                  isCurrent && <Caret color={looks[look].borderColor} />
                )}
              </View>
            )
          })}
        </View>
        <BaseTextInput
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
        <FieldMessage isError isLarge>
          <Text.Body variant="large" color="danger" intensity="700">
            {error}
          </Text.Body>
        </FieldMessage>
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
