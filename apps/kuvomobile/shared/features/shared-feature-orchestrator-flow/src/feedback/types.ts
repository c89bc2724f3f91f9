import type { IconProps } from '@kuvo/ui-kit'
import type { colors } from '@kuvo/ui-theme'
import type { FlowStepMetadata } from '../StepProps'

export interface FeedbackEntry {
  iconName: IconProps['name']
  iconColor: Extract<keyof typeof colors, 'yellow' | 'red' | 'neutral' | 'green' | 'kuvo'>
  /** Of an object with "title", "message", "primary-cta" and perhaps "secondary-cta". */
  translationKey: string
  onPrimaryPress: () => void
  onSecondaryPress?: () => void
}

/** By the reason that the server gives. */
export type FeedbackMap = Record<string, FeedbackEntry> & { DEFAULT: FeedbackEntry }

export interface FeedbackOptions {
  useFeedbackMap: () => FeedbackMap
  i18nNamespace: string
  i18nKeyPrefix: string
  onFeedbackView?: (status: FlowStepMetadata['status'], statusReason: FlowStepMetadata['statusReason']) => void
}
