import type { TFunction } from 'i18next'
import { OrchestratorFeedback } from './OrchestratorFeedback'
import type { FeedbackMap } from './types'

interface ResolverProps {
  /** The server's reason; one that the map doesn't know gets its `DEFAULT`. */
  statusTag?: string
  feedbackMap: FeedbackMap
  /** Of the step's namespace and prefix. */
  // biome-ignore lint/suspicious/noExplicitAny: each step has a namespace of its own
  translatorFn: TFunction<any, any>
}

interface Texts {
  title: string
  message: string
  'primary-cta': string
  'secondary-cta'?: string
}

export function OrchestratorFeedbackResolver({ statusTag, feedbackMap, translatorFn }: ResolverProps) {
  const isKnown = statusTag && Object.hasOwn(feedbackMap, statusTag)
  const entry = (isKnown && feedbackMap[statusTag]) || feedbackMap.DEFAULT
  const texts = translatorFn(entry.translationKey, { returnObjects: true }) as unknown as Texts
  const secondary = texts['secondary-cta']
  return (
    <OrchestratorFeedback
      iconName={entry.iconName}
      iconColor={entry.iconColor}
      title={texts.title}
      message={texts.message}
      primaryCta={{ label: texts['primary-cta'], onPress: entry.onPrimaryPress }}
      secondaryCta={
        secondary && entry.onSecondaryPress ? { label: secondary, onPress: entry.onSecondaryPress } : undefined
      }
    />
  )
}
