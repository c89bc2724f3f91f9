/*
 * Shows how far a benefit's first goal is, as a bar with a line of text, between an optional
 * message and an optional button. The counts come from the goal, the percentage from getProgress
 * and the wording from the caller's translator.
 */
import { ProgressBar } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { Goal } from '../data/documents'
import { getProgress } from './getProgress'

/**
 * The translator has to know the key `progress`, which it gets with `current` and `target`.
 */
interface ProgressFragmentProps {
  /** Texts of the place where it stands. */
  benefitsTranslator: (key: string, values?: Record<string, unknown>) => string
  goalsProgress?: Goal[]
  progressMessage?: string
  actionButton?: ReactNode
}

/** How far the first goal is. */
export function ProgressFragment(props: ProgressFragmentProps) {
  const { benefitsTranslator, goalsProgress, progressMessage, actionButton } = props
  const styles = useStyles()
  // Without goals both counts are 0, and getProgress answers 0 instead of dividing. 1 of 2 gives
  // the bar 50; 5 of 4 gives it 125, as nothing is capped here.
  const current = goalsProgress?.[0]?.transactionsProgress ?? 0
  const target = goalsProgress?.[0]?.transactionsTarget ?? 0
  return (
    <View style={styles.column}>
      {progressMessage ? (
        <Text.Body variant="large" intensity="strong">
          {progressMessage}
        </Text.Body>
      ) : null}
      <View style={styles.line}>
        <ProgressBar percentage={getProgress(current, target)} />
        <Text.Title variant="group">{benefitsTranslator('progress', { current, target })}</Text.Title>
      </View>
      {actionButton}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { gap: theme.Spacing16 },
  line: { gap: theme.Spacing8 },
}))
