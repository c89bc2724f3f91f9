/*
 * Makes the frames that cards stand in. A look holds the colours of border and background, and
 * frameWith turns it into a component; each look is used twice, once with the carousel's fixed
 * height and once free to grow. Two of the growing frames also carry sections from sectionWith,
 * which divide a card into a title and a body with their own backgrounds and corners.
 */
import { GradientBox } from '@kuvo/ui-components'
import { SilentIcons } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'

export const BENEFIT_CARD_GRADIENT_COLORS = {
  CYAN: '#82FBF3',
  BLUE: '#1B66D8',
  LIGHT_BLUE: '#4AAAE4',
  LIGHT_CYAN: '#E7FEFD',
  WHITE: '#FFF',
} as const

const { CYAN, BLUE, LIGHT_BLUE, LIGHT_CYAN, WHITE } = BENEFIT_CARD_GRADIENT_COLORS

export const BENEFIT_CARD_GRADIENTS = {
  BORDER: [CYAN, BLUE],
  FILLED_BACKGROUND: [BLUE, LIGHT_BLUE, CYAN],
  LIGHT_BACKGROUND: [LIGHT_CYAN, WHITE],
} as const

export const morning = {
  border: ['#5ED9D7', '#A6C8FB', '#EF766A', '#FFBB24'],
  ground: ['#E0FFFF', '#EFF5FE', '#FFF1EF', '#FFF3DE'],
} as const

const top = { x: 0, y: 0 }
const bottom = { x: 0, y: 1 }
/**
 * The border's colours run from left to right, cyan to blue, as only x changes between start and
 * end.
 */
const accent = { borderColors: BENEFIT_CARD_GRADIENTS.BORDER, borderStart: top, borderEnd: { x: 1, y: 0 } }

type Look = ComponentProps<typeof GradientBox>

interface FrameProps {
  children?: ReactNode
}

export const CAROUSEL_CARD_HEIGHT = 165

/**
 * The look is spread after the defaults and may replace them, but not the style, which follows it.
 * Without a height the frame grows with its children. Call this only while the module loads:
 * during a drawing it would make a new component type each time, and React would mount the
 * contents anew.
 */
function frameWith(look: Look, height?: number) {
  return function Frame({ children }: FrameProps) {
    return (
      <GradientBox
        borderWidth={2}
        rounded={16}
        colorScheme="unstyled"
        {...look}
        style={[useStyles().frame, { height }]}
      >
        <SilentIcons value>{children}</SilentIcons>
      </GradientBox>
    )
  }
}

interface SectionProps extends FrameProps {
  /** Another section follows, which has the frame's lower corners. */
  isInner?: boolean
}

/**
 * The name picks one of the styles below, and inner is laid over it, so it wins on the lower
 * corners.
 */
const sectionWith = (name: 'band' | 'row' | 'plain' | 'neutral' | 'white') =>
  function Section({ children, isInner }: SectionProps) {
    const styles = useStyles()
    return <View style={[styles[name], isInner && styles.inner]}>{children}</View>
  }

// Those of a carousel are all equally high.

const challenge: Look = { borderColors: morning.border }
export const ChallengeCardCarousel = frameWith(challenge, CAROUSEL_CARD_HEIGHT)
/**
 * Object.assign puts the sections on the component itself, so they can be written as
 * ChallengeCard.Title and the like.
 */
export const ChallengeCard = Object.assign(frameWith(challenge), {
  Title: sectionWith('band'),
  Body: sectionWith('plain'),
  WhiteBody: sectionWith('white'),
})

/** A wheel that is still to be earned. */
const light: Look = { ...accent, bgColors: BENEFIT_CARD_GRADIENTS.LIGHT_BACKGROUND, bgStart: bottom, bgEnd: top }
export const BenefitCardAccentCarousel = frameWith(light, CAROUSEL_CARD_HEIGHT)
export const BenefitCardAccent = Object.assign(frameWith(light), {
  Title: sectionWith('row'),
  Body: sectionWith('neutral'),
})

/** A wheel that can be spun. */
const filled: Look = { ...accent, bgColors: BENEFIT_CARD_GRADIENTS.FILLED_BACKGROUND, bgStart: top, bgEnd: bottom }
export const BenefitCardAccentFilledCarousel = frameWith(filled, CAROUSEL_CARD_HEIGHT)
export const BenefitCardAccentFilled = frameWith(filled)

/** Something was won. */
const won: Look = { borderColors: morning.border, bgColors: morning.ground }
export const BenefitCardCarousel = frameWith(won, CAROUSEL_CARD_HEIGHT)
export const BenefitCardTemplate = frameWith(won)

/**
 * The frame's radius of 16 less its border of 2, so that a section's corners follow the inside of
 * the border.
 */
const inner = 14

/**
 * Only sections with a background need corners: band rounds the upper ones, neutral and white the
 * lower ones.
 */
const useStyles = makeStyles((theme) => ({
  frame: { marginHorizontal: theme.Spacing8 },
  band: {
    borderTopLeftRadius: inner,
    borderTopRightRadius: inner,
    backgroundColor: theme.ColorBackgroundBaseStrong,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  plain: { flexGrow: 1, justifyContent: 'center' },
  neutral: {
    flexGrow: 1,
    justifyContent: 'center',
    borderBottomLeftRadius: inner,
    borderBottomRightRadius: inner,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
  inner: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  white: {
    flexGrow: 1,
    justifyContent: 'center',
    borderBottomLeftRadius: inner,
    borderBottomRightRadius: inner,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
}))
