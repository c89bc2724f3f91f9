import { LoadingGradient, useAnimatedSteps } from '@kuvo/deposits-ui-components'
import { useServerDecision } from '@kuvo/shared-hooks'
import { AnimatedText, useAnimatedTextRef } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { POLL_INTERVAL_MS, type PocketCreationStatus } from '../data/statuses'
import { usePocketCreationStatusWithCallback } from '../data/usePocketCreationStatusWithCallback'
import { useLeaveToPockets } from '../layout/useLeaveToPockets'
import { type StatusTexts, useCreatePocketStatusAnimationConfig } from './statusAnimation'

export const FINAL_STATUSES: PocketCreationStatus[] = [
  'pocket-transfer-success',
  'pocket-transfer-error',
  'pocket-created-error',
  'pocket-creation-process-finished',
]

interface StatusParams {
  pocketId: string
  transactionId?: string
  accountId?: string
}

const isFinal = (status: PocketCreationStatus) => FINAL_STATUSES.includes(status)

/** Follows a new pocket until it is known how it went, or until nobody can be expected to wait any longer. */
export function useCreatePocketStatusPolling() {
  const { pocketId, transactionId = '', accountId = '' } = useKuvoRoute<StatusParams>().params
  const navigation = useKuvoNavigation()
  const [status, setStatus] = useState<PocketCreationStatus>('creating-pocket')

  // Looks at what the polls have brought, and counts the time as all waits here do: not while the app is away.
  const look = { ask: async () => status, isDecided: isFinal, everyMs: POLL_INTERVAL_MS }
  const isLong = useServerDecision(look).status === 'beingHandled'
  const further = useServerDecision({ ...look, enabled: isLong, forMs: timeToMilliseconds(4, TIME_UNIT.minute) })
  const isOver = further.status === 'beingHandled'

  usePocketCreationStatusWithCallback({
    pocketId: isOver ? '' : pocketId,
    transactionId,
    accountId: isOver ? '' : accountId,
    onStatusChange(next) {
      setStatus(next)
      if (isFinal(next)) navigation.replace(Routes.CREATE_POCKET_FEEDBACK, { pocketId, status: next })
    },
  })
  return { status, isLong }
}

/** Its words follow the status. One without a title leaves the last one there. */
export function useCreatePocketStatusAnimations({ status }: { status: PocketCreationStatus }) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.create-pocket-status' })
  const texts = t('statuses', { returnObjects: true }) as StatusTexts
  const titleRef = useAnimatedTextRef()
  const descriptionRef = useAnimatedTextRef()
  const { steps } = useCreatePocketStatusAnimationConfig({ titleRef, descriptionRef, stepsTranslations: texts })
  const { executeStep } = useAnimatedSteps({ steps })
  const { title: latest, description = '' } = texts[status] ?? {}
  const [title, setTitle] = useState(latest ?? '')
  if (latest && latest !== title) setTitle(latest)

  const play = useEffectEvent((name: string) => void executeStep(name))
  useEffect(() => play(status), [status])
  return { titleRef, descriptionRef, title, description }
}

export function useCreatePocketStatus() {
  const { status, isLong } = useCreatePocketStatusPolling()
  return { ...useCreatePocketStatusAnimations({ status }), isLong }
}

/** While a new pocket is on its way. */
export function CreatePocketStatus() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.create-pocket-status' })
  const { titleRef, descriptionRef, title, description, isLong } = useCreatePocketStatus()
  const leave = useLeaveToPockets()
  const styles = useStyles()
  return (
    <LoadingGradient>
      <View testID="pocket-creation-status-screen" style={styles.page}>
        <View aria-live="polite" style={styles.words}>
          <AnimatedText ref={titleRef}>
            <Text.Display variant="large">{title}</Text.Display>
          </AnimatedText>
          {isLong ? (
            <Text.Title variant="section">{t('long.description')}</Text.Title>
          ) : (
            <AnimatedText ref={descriptionRef}>
              <Text.Title variant="section">{description}</Text.Title>
            </AnimatedText>
          )}
        </View>
        {isLong && (
          <Button.Primary isFullWidth onPress={leave}>
            {t('long.cta')}
          </Button.Primary>
        )}
      </View>
    </LoadingGradient>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, gap: theme.Spacing24, padding: theme.Spacing24 },
  words: { flex: 1, justifyContent: 'center', gap: theme.Spacing16 },
}))
