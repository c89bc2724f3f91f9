import { ProgressBar as Bar } from '@kuvo/ui-components-mobile-legacy'

interface ProgressBarProps {
  /** From 0 to 100. */
  percentage: number
}

const Steps = ({ percentage }: ProgressBarProps) => <Bar percentage={percentage} />

const Success = ({ percentage }: ProgressBarProps) => <Bar colorSchema="success" percentage={percentage} />

export const ProgressBar = Object.assign(Steps, { Success })
