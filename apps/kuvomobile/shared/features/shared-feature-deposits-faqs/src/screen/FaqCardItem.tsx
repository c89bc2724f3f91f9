import { MarkdownRenderer } from '@kuvo/deposits-ui-components'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { outOfReach } from '@kuvo/ui-primitives'
import { makeStyles, motion, useReducedMotion } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'

interface FaqCardItemProps {
  title: string
  /** The answer. */
  markdown: string
  /** Without it the answer always shows. */
  expandable: boolean
  isExpanded: boolean
  onToggle: () => void
}

/** A question; its owner says whether it is open. */
export function FaqCardItem({ title, markdown, expandable, isExpanded, onToggle }: FaqCardItemProps) {
  const styles = useStyles()
  const isOpen = isExpanded || !expandable
  return (
    <View style={styles.card}>
      <Touchable disabled={!expandable} aria-expanded={isOpen} onPress={() => onToggle()} style={styles.header}>
        <Text.Title style={styles.title}>{title}</Text.Title>
        {expandable && <Icon name={isOpen ? IconName.ChevronUp : IconName.ChevronDown} color="interactive" />}
      </Touchable>
      <AnimatedBody isOpen={isOpen}>
        <View style={styles.answer}>
          <MarkdownRenderer markdown={markdown} />
        </View>
      </AnimatedBody>
    </View>
  )
}

/** Grows to the height of what it holds, and closes again. */
function AnimatedBody({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const styles = useStyles()
  const isStill = useReducedMotion()
  const [height, setHeight] = useState<number>()
  // What is open from the start has its height at once.
  const isMeasured = height !== undefined || !isOpen
  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      style={[styles.body, isMeasured && { height: isOpen ? height : 0 }, !isStill && moves.unfolds]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={isMeasured && styles.wholeAnswer}
      >
        {children}
      </View>
    </Animated.View>
  )
}

const moves = css.create({
  unfolds: {
    transitionProperty: 'height',
    transitionDuration: motion.duration.move,
    transitionTimingFunction: cubicBezier(...motion.curve.standard),
  },
})

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing[4], padding: spacing[4] },
  title: { flex: 1 },
  body: { overflow: 'hidden' },
  // As high as it is, also while its frame is lower.
  wholeAnswer: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Its paragraphs bring room above and below.
  answer: { marginTop: -spacing[2], paddingHorizontal: spacing[4], paddingBottom: spacing[2] },
}))
