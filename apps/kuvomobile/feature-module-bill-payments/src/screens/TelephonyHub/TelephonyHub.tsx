/*
 * The starting page for top-ups, with the used credit, top-ups of unknown outcome and the recent
 * ones. If useCreditInstead supplies a component, that takes the place of the content and the
 * footer goes too. Otherwise Start offers the way in, and Hub loads the summary and the recent
 * payments side by side, so that one can fail without hiding the other. The locally known open
 * top-ups are compared with the recent list to tell which rows are still pending and where a press
 * on them leads.
 */
import { useCreditInstead } from '@kuvo/feature-module-lending'
import { useReloadOnReturn } from '@kuvo/shared-feature-lending'
import { EmptyState, LoadFailed, RetryNotice } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Banner, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureModuleLendingRoutes,
  FeatureModuleBillPaymentsRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCanTopUp } from '../../BillPaymentsEntry'
import { BillPaymentsRoutes } from '../../BillPaymentsRoutes'
import { TermsLink } from '../../components/TermsLink'
import { TopUpPage } from '../../components/TopUpPage'
import { useOpenTopUps } from '../../data/openTopUps'
import { useGetRecentTopUpPayments, useGetTopUpCreditSummary } from '../../data/queries'
import type { RecentTopUp } from '../../data/topUps'
import { formatAmount } from '../../formats'
import { receiverOf } from '../../TopUpOrder'
import { CupoUsadoEnServicios } from './CupoUsadoEnServicios'
import { RecentPaymentItem } from './RecentPaymentItem'
import { useIntroduction } from './useIntroduction'

/** Where top-ups begin, and where all steps lead back to. */
export function TelephonyHub() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub' })
  // Holds a component or nothing. The capital letter matters: JSX would take a lowercase name for
  // a built-in element.
  const CreditInstead = useCreditInstead()
  useReloadOnReturn()
  useIntroduction(useCanTopUp())
  return (
    <TopUpPage title={t('nav-title')} hasClose={false} footer={!CreditInstead && <Start />}>
      {CreditInstead ? <CreditInstead /> : <Hub />}
    </TopUpPage>
  )
}

/**
 * Shown only when nothing replaces the hub. Whoever can't top up gets the reason and a way to
 * their credit instead of the start button.
 */
function Start() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub' })
  const canTopUp = useCanTopUp()
  const navigation = useKuvoNavigation()
  if (canTopUp) {
    return (
      <Button.Primary isFullWidth onPress={() => navigation.navigate(Routes.OPERATOR_SELECTION)}>
        {t('start')}
      </Button.Primary>
    )
  }
  // The credit screen belongs to the lending module, so the parent navigator is asked to go there.
  // Without a parent the press does nothing.
  return (
    <>
      <Text.Body intensity="600" align="center">
        {t('unavailable')}
      </Text.Body>
      <Button.Secondary
        isFullWidth
        onPress={() => navigation.getParent()?.navigate(FeatureModuleLendingRoutes.CREDITS, { tab: 0 })}
      >
        {t('see-credit')}
      </Button.Secondary>
    </>
  )
}

/**
 * Both queries are held here, and the recent one is passed down, because the check for a double
 * failure needs to see them together.
 */
function Hub() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub' })
  const summary = useGetTopUpCreditSummary()
  const recent = useGetRecentTopUpPayments()
  const navigation = useKuvoNavigation()
  const styles = useStyles()

  // Two failures get a single message whose retry repeats both requests. If only one fails, its
  // own notice appears in its place and the other part stays usable.
  if (summary.isLoadingError && recent.isLoadingError) {
    return <LoadFailed onRetry={() => Promise.all([summary.refetch(), recent.refetch()])} />
  }
  // Without data totalAmount is undefined, and the typeof check below keeps the card away. A total
  // of 0 still passes that check and is shown, but without a payment date, as nothing is due.
  const { totalAmount, nextPaymentDate } = summary.data ?? {}
  return (
    <>
      {summary.isPending && <Skeleton rounded={16} style={styles.card} />}
      {summary.isLoadingError && (
        <RetryNotice onRetry={summary.refetch}>
          <Text.Body intensity="600">{t('cupo-usado.failed')}</Text.Body>
        </RetryNotice>
      )}
      {typeof totalAmount === 'number' && (
        <CupoUsadoEnServicios
          totalAmount={totalAmount}
          nextPaymentDate={totalAmount > 0 ? nextPaymentDate : undefined}
          onInfoPress={() => navigation.navigate(Routes.INFO_MONTO_TOTAL)}
        />
      )}
      <UnknownTopUps />
      <RecentTopUps recent={recent} />
      <TermsLink />
    </>
  )
}

/** Nobody has heard of these since they were sent, and the list below may lack them. */
function UnknownTopUps() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub' })
  // A missing reference marks those for which no operation is known. The ones that have it can be
  // matched to a row in RecentTopUps, so a banner here would show them twice.
  return useOpenTopUps()
    .filter(({ reference }) => !reference)
    .map(({ key, note }) => (
      <Banner
        key={key}
        type="warning"
        avatarIcon="clock"
        description={t('unknown', { amount: formatAmount(note?.amount), ending: note?.ending })}
      />
    ))
}

/**
 * A press leads to one of two places: a settled payment opens the screen to repeat it, an open one
 * the screen that follows its status.
 */
function RecentTopUps({ recent }: { recent: ReturnType<typeof useGetRecentTopUpPayments> }) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub.recent-payments' })
  const open = useOpenTopUps()
  const navigation = useKuvoNavigation()
  const styles = useStyles()

  const repeat = (payment: RecentTopUp) => navigation.navigate(Routes.RECHARGE_REPEAT, { payment })
  // Adds no productId, as the payment doesn't name one. If the top-up then fails, the status
  // screen sends another try to the catalogue and not to the summary.
  function follow({ operationId, amount, ...payment }: RecentTopUp) {
    navigation.navigate(BillPaymentsRoutes.RECHARGE_STATUS, { ...receiverOf(payment), amount, operationId })
  }

  // Waiting and failure have to be ruled out first, since recent.data is read right after them and
  // isn't there in either case.
  if (recent.isPending) return <Skeleton rounded={16} style={styles.list} />
  if (recent.isLoadingError) {
    return (
      <RetryNotice onRetry={recent.refetch}>
        <Text.Body intensity="600">{t('failed')}</Text.Body>
      </RetryNotice>
    )
  }
  if (recent.data.length === 0) return <EmptyState title={t('empty.title')} description={t('empty.description')} />
  return (
    <View>
      <Text.Title variant="section">{t('title')}</Text.Title>
      {recent.data.map((payment) => {
        // An open top-up carries the operationId of its payment as reference. If 'A1' is among the
        // open ones, the row with operationId 'A1' gets the tag and follow; rows without a match
        // get repeat.
        const isPending = open.some(({ reference }) => reference === payment.operationId)
        return (
          <RecentPaymentItem
            key={payment.operationId}
            payment={payment}
            isPending={isPending}
            onPress={isPending ? follow : repeat}
          />
        )
      })}
    </View>
  )
}

/**
 * Fixed heights for the two skeletons, which have no content of their own to give them one.
 */
const useStyles = makeStyles(() => ({ card: { height: 164 }, list: { height: 240 } }))
