import { TransactionFeedback } from '@kuvo/deposits-ui-components'
import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useSystemBack } from '@kuvo/shared-hooks'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { Hooks } from '../hooks/Hooks'
import { useWords } from '../useWords'
import { limitGroups } from './limitsForm'
import { useTransactionalLimitsContext } from './TransactionalLimitsContext'
import { useTellsLimits } from './useLimitsOutcome'

/** What the wait has left in the cache; nothing is asked for. */
export function useLimitsResult() {
  const { newLimits, request, actions } = useTransactionalLimitsContext()
  const { data } = Hooks.useLimitModificationStatus(request)
  const { status, createdAt, timeToApply } = data?.getTransactionSettingsLimitsRequest ?? {}
  return {
    newLimits,
    requestId: request.transactionId,
    numberToCurrency: actions.numberToCurrency,
    state: status,
    // A time stays on one line.
    effectiveDate: createdAt ? `${createdAt.date} - ${createdAt.time.replaceAll(' ', '\u00a0')}` : '',
    timeToApply,
    handleExit: useOpenSavings(),
  }
}

/** How the request has ended, or that it hasn't yet. */
export function LimitsResult() {
  const { requestId, state, handleExit } = useLimitsResult()
  useTellsLimits(requestId, state)
  useSystemBack(() => {
    handleExit()
    return true
  })
  const Page = (state && pages[state]) ?? InProgress
  return <Page />
}

type HeaderProps = Omit<ComponentProps<typeof TransactionFeedback.Header>, 'amount'>

function Page({ children, ...header }: HeaderProps & { children?: ReactNode }) {
  const { finish } = useWords('limits').actions
  const { handleExit } = useLimitsResult()
  return (
    <AuthLayoutStyles.Container>
      <TransactionFeedback>
        <TransactionFeedback.Header {...header} />
        {children}
      </TransactionFeedback>
      <TransactionFeedback.Footer>
        <Button.Primary isFullWidth onPress={handleExit}>
          {finish}
        </Button.Primary>
      </TransactionFeedback.Footer>
    </AuthLayoutStyles.Container>
  )
}

function Failed() {
  const { 'title-rejection': title, message } = useWords('limits')
  return <Page icon={IconName.Error} color="danger" title={title} description={message.failed} />
}

function Rejected() {
  const { 'title-rejection': title, message } = useWords('limits')
  return <Page icon={IconName.Error} color="danger" title={title} description={message.rejected} />
}

function Completed() {
  const { completed } = useWords('limits').result
  return (
    <Page icon={IconName.Success} color="success" {...completed}>
      <NewLimits />
    </Page>
  )
}

function Scheduled() {
  const { scheduled } = useWords('limits').result
  return (
    <Page icon={IconName.TimerFast} color="warning" {...scheduled}>
      <NewLimits />
    </Page>
  )
}

/** People who read that it failed would ask for the same again. */
function InProgress() {
  const { 'in-progress': words } = useWords('limits').result
  return (
    <Page icon={IconName.TimerFast} color="warning" {...words}>
      <NewLimits />
    </Page>
  )
}

const UiStates = { Completed, Failed, Rejected, Scheduled, InProgress }

const pages: Partial<Record<string, () => ReactNode>> = {
  [Status.Completed]: UiStates.Completed,
  [Status.Scheduled]: UiStates.Scheduled,
  [Status.Rejected]: UiStates.Rejected,
  [Status.Failed]: UiStates.Failed,
}

function NewLimits() {
  const { result, fields, ...words } = useWords('limits')
  const { newLimits, numberToCurrency, effectiveDate, timeToApply } = useLimitsResult()
  return (
    <>
      {limitGroups.map(({ group, names }) => (
        <LimitList key={group} title={words[group].title}>
          {names.map((name) => (
            <LimitRow key={name} label={fields[name]} value={numberToCurrency(newLimits[name] ?? 0)} />
          ))}
        </LimitList>
      ))}
      {effectiveDate ? <LimitRow label={result.requested} value={effectiveDate} /> : null}
      {timeToApply ? <LimitRow label={result['time-to-apply']} value={timeToApply} /> : null}
    </>
  )
}

function LimitList({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.list}>
      <Text.Title variant="group" align="center">
        {title}
      </Text.Title>
      <View role="separator" style={styles.line} />
      {children}
    </View>
  )
}

function LimitRow({ label, value }: { label: string; value: string }) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Text.Body style={styles.label}>{label}</Text.Body>
      <Text.Title variant="body" align="right" style={styles.value}>
        {value}
      </Text.Title>
    </View>
  )
}

const useStyles = makeStyles(({ spacing, uiKit: { borderRadius, colors } }) => ({
  list: {
    gap: spacing[12],
    padding: spacing[16],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  line: { height: 1, marginHorizontal: -spacing[16], backgroundColor: colors.neutral[200] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[12] },
  label: { flex: 3 },
  value: { flex: 2 },
}))
