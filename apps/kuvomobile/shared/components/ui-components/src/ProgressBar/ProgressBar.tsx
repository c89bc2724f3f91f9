/*
 * Narrows the shared progress bar to a percentage and an accessible name, in a standard look and a
 * success look.
 */
import { ProgressBar as Bar } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentProps } from 'react'

interface ProgressBarProps extends Pick<ComponentProps<typeof Bar>, 'aria-label'> {
  /** From 0 to 100. */
  percentage: number
}

const Steps = (props: ProgressBarProps) => <Bar {...props} />

const Success = (props: ProgressBarProps) => <Bar colorSchema="success" {...props} />

/**
 * One import serves both: `<ProgressBar>` and `<ProgressBar.Success>`.
 */
export const ProgressBar = Object.assign(Steps, { Success })
