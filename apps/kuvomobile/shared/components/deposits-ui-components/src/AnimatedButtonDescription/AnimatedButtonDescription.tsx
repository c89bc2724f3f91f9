/*
 * Puts a short note above a button so that the two look like one piece, with the button lying over
 * the note's lower edge. The variant picks one of two looks for the note, which arrives with an
 * animation unless the user prefers reduced motion. The button itself is passed in as children and
 * is left untouched.
 */
import { Text } from '@kuvo/ui-kit'
import { arrival, LivingView, makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export const AnimatedButtonDescriptionVariantType = { NEUTRAL: 'neutral', CONTRAST: 'contrast' } as const

/**
 * Comes to 'neutral' | 'contrast', the values of the constant above and not its upper-case keys.
 */
type Variant = (typeof AnimatedButtonDescriptionVariantType)[keyof typeof AnimatedButtonDescriptionVariantType]

interface DescriptionProps {
  description: string
}

function Neutral({ description }: DescriptionProps) {
  const styles = useStyles()
  return (
    <View style={[styles.tab, styles.neutral]}>
      <Text.Body intensity="strong" align="center" numberOfLines={1} adjustsFontSizeToFit>
        {description}
      </Text.Body>
    </View>
  )
}

function Contrast({ description }: DescriptionProps) {
  const styles = useStyles()
  return (
    <View style={[styles.tab, styles.contrast]}>
      <Text.Body color="contrast" align="center" numberOfLines={1} adjustsFontSizeToFit>
        {description}
      </Text.Body>
    </View>
  )
}

/**
 * The keys have to match the values of the variant constant, because the component looks the note
 * up here by its variant.
 */
export const ButtonDescriptionVariants = { contrast: Contrast, neutral: Neutral }

interface AnimatedButtonDescriptionProps extends DescriptionProps {
  variant?: Variant
  /** As the button itself. */
  disabled?: boolean
  children: ReactNode
}

/** A short note on top of a footer's button, which covers its lower edge. */
export function AnimatedButtonDescription({
  variant = 'neutral',
  disabled = false,
  description,
  children,
}: AnimatedButtonDescriptionProps) {
  const styles = useStyles()
  // With reduced motion the arrival style becomes false, which a style array ignores, so the note
  // is simply there at once.
  const isStill = useReducedMotion()
  const Description = ButtonDescriptionVariants[variant]
  return (
    <View>
      <LivingView style={[!isStill && arrival, disabled && styles.disabled]}>
        <Description description={description} />
      </LivingView>
      <View style={styles.button}>{children}</View>
    </View>
  )
}

/**
 * How far the button is drawn up over the note, by a negative top margin. It comes after the note
 * and is therefore painted over it. The note pads its text from the top only, which keeps the
 * words away from the covered 12 points.
 */
const overlap = 12

/**
 * The disabled style dims the note to 0.7 and nothing more; the button has to be given its own
 * disabled prop by the caller.
 */
const useStyles = makeStyles(({ size, spacing, border, color }) => ({
  tab: {
    height: size[48],
    alignItems: 'center',
    paddingTop: spacing[8],
    paddingHorizontal: spacing[16],
    borderTopLeftRadius: border.radius.round[12],
    borderTopRightRadius: border.radius.round[12],
  },
  neutral: { backgroundColor: color.background.neutral.strong },
  contrast: { backgroundColor: color.background.contrast.strong },
  disabled: { opacity: 0.7 },
  button: { marginTop: -overlap },
}))
