/*
 * Builds text components from type records. `textWith` turns each record into a style once, then
 * returns a component that picks one by variant, takes its colour from `color` and `intensity`,
 * and passes the remaining props to `BaseText`. The caller's `style` comes last and so wins, and a
 * passed `accessibilityRole` likewise replaces the computed one. `Legal` wraps one such component
 * to add an underline, and `Text` gathers the finished components under one name.
 */
import { BaseText } from '@kuvo/ui-primitives'
import {
  fontSize,
  getTextColor,
  type TypeRecord,
  textStyleOf,
  type UiKitColor,
  type UiKitIntensity,
} from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

export interface TextProps extends ComponentProps<typeof BaseText> {
  color?: UiKitColor
  intensity?: UiKitIntensity
  align?: 'left' | 'center' | 'right'
}

interface Nature<Variant> {
  variant?: Variant
  intensity?: UiKitIntensity
  /** Variants that screen readers jump between. */
  headings?: readonly Variant[]
  /** What a text with `onPress` is. */
  pressRole?: 'button' | 'link'
}

const base = StyleSheet.create({ text: { flexShrink: 1 }, underlined: { textDecorationLine: 'underline' } })

/**
 * `NoInfer` lets the variant names come from the records alone, so a default or heading that isn't
 * among them fails to compile instead of widening the type.
 */
function textWith<Variant extends string>(records: Record<Variant, TypeRecord>, nature: Nature<NoInfer<Variant>> = {}) {
  const styles = new Map(
    Object.entries<TypeRecord>(records).map(([name, record]) => [name, textStyleOf(record)] as const),
  )
  function KitText({
    variant = nature.variant,
    color = 'neutral',
    intensity = nature.intensity ?? 'default',
    align = 'left',
    style,
    ...rest
  }: TextProps & { variant?: Variant }) {
    const ink = getTextColor(color, intensity)
    const isHeading = variant !== undefined && nature.headings?.includes(variant)
    // A press outranks a heading: `Text.Title` with variant "screen" is a "header", but with
    // `onPress` it becomes a "link", because its nature names no `pressRole`.
    const role = rest.onPress ? (nature.pressRole ?? 'link') : isHeading ? 'header' : undefined
    return (
      <BaseText
        accessibilityRole={role}
        {...rest}
        style={[
          base.text,
          { color: ink, textDecorationColor: ink, textAlign: align },
          styles.get(variant ?? 'default'),
          style,
        ]}
      />
    )
  }
  return KitText
}

const LegalText = textWith({ default: fontSize.legal })

interface LegalProps extends TextProps {
  underlined?: boolean
}

function Legal({ underlined = false, style, ...rest }: LegalProps) {
  // `variant` follows the spread, so a caller can't replace it; the caller's style follows the
  // underline and can undo it.
  return <LegalText {...rest} variant="default" style={[underlined && base.underlined, style]} />
}

export const Text = {
  Display: textWith({ default: fontSize.display, large: fontSize.displayLarge }),
  Title: textWith(
    {
      screen: fontSize.titleScreen,
      section: fontSize.titleSection,
      subsection: fontSize.titleSubsection,
      group: fontSize.titleGroup,
      body: fontSize.titleBody,
      caption: fontSize.titleCaption,
    },
    { variant: 'body', intensity: 'strong', headings: ['screen', 'section'] },
  ),
  // "body" is a title's variant; screens use it here, too.
  Body: textWith({ default: fontSize.body, body: fontSize.body, large: fontSize.bodyLarge }),
  Legal,
  Interactive: textWith({ default: fontSize.interaction, large: fontSize.interactionLarge }, { pressRole: 'button' }),
}
