import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { EmbeddedPage, MessageScreen, Page } from '@kuvo/ui-components'
import { SceneBridge, SceneParcels } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useGoHome, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { literal, object, parseJson, pipe, string } from 'valibot'
import { Confirming } from './Confirming'
import { PSE_DECLINATION_INTERCEPT_SCRIPT, PSE_REDIRECT_DELAY_MS } from './constants'
import { isAnKuvoDomainUrl, isPseSummaryUrl, parsePsePaymentUrl } from './urls'
import { isTerminal, type StatusRecord, usePseTransactionStatusPolling } from './usePseTransactionStatusPolling'

const declination = pipe(string(), parseJson(), object({ type: literal('PSE_DECLINATION') }))

/**
 * Whoever is busy at the bank isn't idle: without a question now and then a secure session ends in mid-payment. Each of
 * the bank's pages begins a quarter of an hour anew.
 */
const AT_THE_BANK = { pollInterval: 20_000, retries: 45 }

type Question = Pick<Parameters<typeof usePseTransactionStatusPolling>[0], 'applicationId' | 'token' | 'onResolved'>

function BankWatch(question: Question) {
  usePseTransactionStatusPolling({ ...question, enabled: true, ...AT_THE_BANK })
  return null
}

type Phase = 'at-the-bank' | 'confirming' | 'open' | 'approved' | 'ended'

/** The bank's pages, and then how the payment has ended. Only its status says so: pages and messages are hints. */
export function PseWebViewScreen() {
  const paymentUrl = useKuvoRoute<{ paymentUrl?: string }>().params?.paymentUrl ?? ''
  const { applicationId, token } = parsePsePaymentUrl(paymentUrl)
  const [phase, setPhase] = useState<Phase>('at-the-bank')
  const { t } = useTranslation('feature-module-checkout-pse')
  const [pages, setPages] = useState(0)
  const leaveBank = () => setPhase('confirming')

  function showOutcome(record?: StatusRecord) {
    if (isTerminal(record)) setPhase(record?.status === 'APPROVED' ? 'approved' : 'ended')
    else if (phase === 'confirming') setPhase('open')
  }
  useBackHandlerRemover(() => {
    if (phase === 'at-the-bank') leaveBank()
    return true
  })

  const question = { applicationId, token, onResolved: showOutcome }
  const stillOpen = <StillOpen onOpenBank={() => setPhase('at-the-bank')} />
  if (phase === 'confirming') {
    return <Confirming {...question}>{stillOpen}</Confirming>
  }
  if (phase === 'open') {
    return (
      <>
        <BankWatch {...question} />
        {stillOpen}
      </>
    )
  }
  if (phase !== 'at-the-bank') return <Outcome kind={phase} />
  return (
    <Page title={t('bank')} onBack={leaveBank}>
      <BankWatch key={pages} {...question} />
      <EmbeddedPage
        uri={paymentUrl}
        hosts="any"
        script={PSE_DECLINATION_INTERCEPT_SCRIPT}
        messages={{ schema: declination, onMessage: leaveBank }}
        onArrive={(address) => {
          setPages((before) => before + 1)
          const [page = ''] = address.split(/[?#]/)
          if (isAnKuvoDomainUrl(page) && isPseSummaryUrl(page)) leaveBank()
        }}
      />
    </Page>
  )
}

/** Read for a moment, then the journey goes on by itself. */
function Outcome({ kind }: { kind: 'approved' | 'ended' }) {
  const { t } = useTranslation('feature-module-checkout-pse', { keyPrefix: kind })
  const navigation = useKuvoNavigation()
  const goOn = useEffectEvent(() => {
    if (navigation.isFocused()) navigation.goBack()
  })
  useEffect(() => {
    const timer = setTimeout(() => goOn(), PSE_REDIRECT_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <MessageScreen
      Scene={kind === 'approved' ? SceneParcels : undefined}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={() => navigation.goBack()}>
          {t('continue')}
        </Button.Primary>
      }
    />
  )
}

/** Nobody knows yet. The same payment may be looked at again; another one would be a second payment. */
function StillOpen({ onOpenBank }: { onOpenBank: () => void }) {
  const { t } = useTranslation('feature-module-checkout-pse', { keyPrefix: 'open' })
  const goHome = useGoHome()
  return (
    <MessageScreen
      Scene={SceneBridge}
      title={t('title')}
      description={t('description')}
      actions={
        <>
          <Button.Primary isFullWidth onPress={goHome}>
            {t('go-home')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={onOpenBank}>
            {t('open-bank')}
          </Button.Ghost>
        </>
      }
    />
  )
}
