import { LoadingGradient } from '@kuvo/deposits-ui-components'
import type { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { Avatar, Icon, Text } from '@kuvo/ui-kit'
import { arrival, LivingView, makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCashOutContext } from '../flow/CashOutProvider'
import { CASH_OUT_STATUS_INFO } from './CASH_OUT_STATUS_INFO'
import { usePollingTransactionDetail } from './usePollingTransactionDetail'

/** Long enough to read how it went. */
const READING_MS = 1200

/** `unclear`: nobody knows of it yet. */
type Ending = TransactionNodeStatus | 'unclear'

/** Follows what was sent, and shows its end before the result opens. */
function useCashOutStatus() {
  const { account, transactionId, idempotencyKey = '' } = useCashOutContext()
  const navigation = useKuvoNavigation()
  const [currentStatus, setCurrentStatus] = useState<Ending>()
  const id = transactionId || idempotencyKey
  const { name } = usePollingTransactionDetail({
    input: { accountId: account.accountId, transactionId: id },
    handleNavigation: (status) => setCurrentStatus(status ?? 'unclear'),
  })
  // By the clock, not by the end of an animation: some phones show none.
  const openResult = useEffectEvent(() => navigation.replace(Routes.CASH_OUT_FEEDBACK, { transactionId: id }))
  useEffect(() => {
    if (!currentStatus) return
    const timer = setTimeout(() => openResult(), READING_MS)
    return () => clearTimeout(timer)
  }, [currentStatus])
  return { name, currentStatus }
}

const lookOf = (status?: Ending) => (status && status !== 'unclear' ? CASH_OUT_STATUS_INFO[status] : undefined)

function Approved() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.status.approved' })
  const { name, currentStatus } = useCashOutStatus()
  const look = lookOf(currentStatus)
  const text = currentStatus ? (look?.title ?? 'unclear') : 'sending'
  return (
    <StatusPage
      title={t(`${text}.title`)}
      description={t(`${text}.description`, { name, context: name ? 'named' : '' })}
    >
      {look && (
        <Avatar.Icon size="md" color={look.color} icon={<Icon name={look.icon} size={24} color={look.color} />} />
      )}
    </StatusPage>
  )
}

/** After the person has said no to a seller's payment. */
function Rejected() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.status.rejected' })
  const { currentStatus } = useCashOutStatus()
  const text = currentStatus ? 'done' : 'sending'
  return <StatusPage title={t(`${text}.title`)} description={t(`${text}.description`)} />
}

const UiState = { Rejected, Approved }

export function CashOutStatus() {
  useBackHandlerRemover()
  const { isCancelledTransaction } = useCashOutContext()
  return isCancelledTransaction ? <UiState.Rejected /> : <UiState.Approved />
}

interface StatusPageProps {
  title: string
  description: string
  children?: React.ReactNode
}

function StatusPage({ title, description, children }: StatusPageProps) {
  const isStill = useReducedMotion()
  const styles = useStyles()
  return (
    <LoadingGradient>
      <View role="status" aria-live="polite" style={styles.page}>
        {children}
        <LivingView key={title} style={[styles.words, !isStill && arrival]}>
          <Text.Display variant="large">{title}</Text.Display>
          <Text.Title variant="section" intensity="weak">
            {description}
          </Text.Title>
        </LivingView>
      </View>
    </LoadingGradient>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  page: { flex: 1, justifyContent: 'center', gap: spacing[6], paddingHorizontal: spacing[6] },
  words: { gap: spacing[4] },
}))
