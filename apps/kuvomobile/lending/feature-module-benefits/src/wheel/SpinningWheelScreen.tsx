/*
 * Lets somebody spin for a challenge's benefit and then leads to the challenge's details. The
 * button starts `turn`, which asks for the benefit while the wheel turns; a prize moves the state
 * to 'stopping', the wheel reports its rest through `onStop`, and `showPrize` opens the message.
 * The message's button replaces this screen with the details. A challenge that was already spun
 * starts at 'done', where the button opens the message without another request.
 */
import { failureOf } from '@kuvo/data-access-graphql'
import { useBackNavigation } from '@kuvo/shared-feature-lending'
import { Layout } from '@kuvo/ui-components'
import { Banner, Button } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { MappedChallenge } from '../aggregation/items'
import { chosenEntryOf } from '../aggregation/mapping'
import { overwriteChallengeStatus } from '../aggregation/overrides'
import { markWheelAsSpun, useWheelSpinStatus } from '../aggregation/useWheelSpinStatus'
import type { AccomplishBenefit } from '../data/documents'
import { descriptionOf } from '../details/descriptionOf'
import { usePrizeText } from '../granting/usePrizeText'
import { useTakePrize } from '../granting/useTakePrize'
import { useWhenFocused } from '../granting/useWhenFocused'
import { PrizeWheel } from './PrizeWheel'
import { SpinningWheelDescription } from './SpinningWheelDescription'
import { useSpinningWheelResultModal } from './useSpinningWheelResultModal'

/**
 * Just the last two states carry a prize, so `'prize' in spin` both chooses the footer's button
 * and narrows the type.
 */
type Spin =
  | { state: 'ready' | 'turning' }
  | { state: 'failed'; context: ReturnType<typeof failureOf> }
  | { state: 'stopping' | 'done'; prize: AccomplishBenefit }

/** The prize is granted first; the wheel then only shows it. */
export function SpinningWheelScreen({ challenge }: { challenge: MappedChallenge }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.spinning-wheel' })
  const navigation = useKuvoNavigation()
  const { handleBack } = useBackNavigation()
  const { hasSpun, isLoaded } = useWheelSpinStatus()
  const { showResultModal } = useSpinningWheelResultModal()
  const takePrize = useTakePrize(challenge, markWheelAsSpun)
  const nameOf = usePrizeText()
  const [own, setSpin] = useState<Spin>({ state: 'ready' })
  // Replaces the wheel instead of stacking on it, so that going back from the details doesn't
  // return here.
  const showChallenge = useWhenFocused((shown: MappedChallenge) =>
    navigation.replace(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_DETAILS, {
      challenge: shown,
      type: shown.type,
    }),
  )

  const offered = chosenEntryOf(challenge.benefits)
  // Worked out on each render, so it follows `hasSpun` when its answer changes. It applies only
  // while `own` is 'ready': a spin under way keeps its own state, and marking the challenge as
  // spun can't cut the wheel's stop short.
  const spin: Spin = own.state === 'ready' && hasSpun(challenge.id) && offered ? { state: 'done', prize: offered } : own

  async function turn() {
    if (!offered) return
    setSpin({ state: 'turning' })
    try {
      const taken = await takePrize(offered)
      if (!taken) return
      // Either there is a prize, for which the wheel stops, or the challenge has changed, and its
      // details are shown without a stop.
      if ('prize' in taken) setSpin({ state: 'stopping', prize: taken.prize })
      else showChallenge(taken.changed)
    } catch (error) {
      // Carries no prize, so the footer offers the spin again, and the wheel, which doesn't know
      // this state, is given 'ready'.
      setSpin({ state: 'failed', context: failureOf(error) })
    }
  }

  // Runs when the wheel has stopped and again on each press of the 'see-prize' button.
  function showPrize(prize: AccomplishBenefit) {
    setSpin({ state: 'done', prize })
    // Somebody may have moved to another screen while the wheel was stopping; the message must not
    // open over it. The state is 'done' by then, so the button still shows the prize later.
    if (!navigation.isFocused()) return
    // The details get the expiry of the prize that was granted; null becomes undefined.
    const won = { ...overwriteChallengeStatus(challenge, true), benefitExpiresAt: prize.expiresAt ?? undefined }
    showResultModal({
      discount: nameOf(prize),
      expirationDate: getFormattedDate(prize.expiresAt, DateFormats.LARGE_DATE),
      type: prize.benefit.type.toLowerCase(),
      maxBenefitAmount: prize.benefit.maxBenefitAmount ?? undefined,
      onPress: () => showChallenge(won),
    })
  }

  const { goalProgressType: progressType, ...description } = descriptionOf(challenge)
  return (
    <Layout
      title={t('title')}
      handleGoBack={handleBack}
      footer={
        'prize' in spin ? (
          <Button.Primary isFullWidth disabled={spin.state === 'stopping'} onPress={() => showPrize(spin.prize)}>
            {t('see-prize')}
          </Button.Primary>
        ) : (
          <Button.Primary
            isFullWidth
            isLoading={spin.state === 'turning'}
            disabled={!isLoaded}
            onPress={() => void turn()}
          >
            {t('spin')}
          </Button.Primary>
        )
      }
    >
      <PrizeWheel
        state={spin.state === 'failed' ? 'ready' : spin.state}
        onStop={() => 'prize' in spin && showPrize(spin.prize)}
      />
      {spin.state === 'failed' && (
        <Banner
          role="alert"
          type="danger"
          avatarIcon="warning"
          title={t('failed.title', { context: spin.context })}
          description={t('failed.description', { context: spin.context })}
        />
      )}
      <SpinningWheelDescription {...description} progressType={progressType} />
    </Layout>
  )
}
