/*
 * Follows one paid top-up by its operationId until it has ended, and shows how it stands. While
 * the first watch is waiting there is a loader; when that wait is over without an end, the pending
 * result appears and a second, longer watch takes over. Both watches report to conclude, whose
 * stored end outranks the running status when the screen is chosen. Result serves the arrived and
 * the pending case, Failed all other ends.
 */
import { settleOpen } from '@kuvo/data-access-graphql'
import { Amount, KuvoLoader, MessageScreen } from '@kuvo/ui-components'
import { Sunrise } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { SummaryRows } from '../../components/SummaryRows'
import { TopUpPage } from '../../components/TopUpPage'
import { TopUpPaymentStatus } from '../../data/enumerations'
import { TOP_UP } from '../../data/openTopUps'
import { useGetBillTopUpOperation } from '../../data/queries'
import { useRefreshTopUps } from '../../data/useRefreshTopUps'
import { formatAmount, formatPhone } from '../../formats'
import type { TopUpOrder } from '../../TopUpOrder'

/** The list of earlier ones names no product. */
type Order = Omit<TopUpOrder, 'productId'> & Partial<TopUpOrder>

const useTexts = () => useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.recharge-status' })

/** What becomes of a top-up that was paid. */
export function RechargeStatus() {
  const { t } = useTexts()
  // operationId is split off so that order holds only what can be handed on to another attempt,
  // which must not carry the id of this one.
  const { operationId, ...order } = useKuvoRoute<Order & { operationId: string }>().params
  const refresh = useRefreshTopUps()
  // Stays undefined until a watch reports an end. From then on it alone decides what is shown.
  const [end, setEnd] = useState<string>()

  // Shared by both watches, so an end has the same effects whenever it comes. settleOpen isn't
  // awaited: the screen changes at once, whatever becomes of that call.
  function conclude({ status }: { status: string }) {
    setEnd(status)
    void settleOpen(TOP_UP, operationId)
    refresh()
  }
  // This first watch gets the id from the start. The second gets undefined until the status is
  // 'beingHandled', yet its hook is called on every render, as the order of hooks has to stay the
  // same.
  const { status } = useGetBillTopUpOperation(operationId, { onEnd: conclude })
  // Whoever stays after the wait still learns the end here, though a phone left alone must not stay logged in by it.
  useGetBillTopUpOperation(status === 'beingHandled' ? operationId : undefined, {
    forMs: timeToMilliseconds(4, TIME_UNIT.minute),
    onEnd: conclude,
  })

  // The end is tested before the status, or a top-up confirmed during the second watch would go on
  // showing as pending. CONFIRMED is the only good end; every other one falls through to Failed.
  if (end === TopUpPaymentStatus.CONFIRMED) return <Result rise="full" context="arrived" order={order} />
  if (end) return <Failed order={order} />
  // Any status but 'waiting' counts as pending as long as no end is known.
  if (status !== 'waiting') return <Result rise="half" context="pending" order={order} />
  return (
    <TopUpPage title={t('nav-title')} hasBack={false}>
      <KuvoLoader message={t('waiting', { number: formatPhone(order.identifierValue) })} />
    </TopUpPage>
  )
}

interface ResultProps {
  rise: 'full' | 'half'
  /**
   * Handed to i18next as context, which picks the variant of a text: 'pending' looks for the key
   * title_pending before it falls back on title.
   */
  context: 'arrived' | 'pending'
  order: Order
}

/**
 * The button lies outside the ScrollView, so it stays in view however long the content is. It goes
 * to the hub for both contexts.
 */
function Result({ rise, context, order }: ResultProps) {
  const { t } = useTexts()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.content}>
        <Sunrise rise={rise} />
        <View style={styles.texts}>
          <Text.Title variant="section" align="center">
            {t('title', { context })}
          </Text.Title>
          <Amount value={order.amount} style={styles.amount} />
          {context === 'pending' && (
            <Text.Body variant="large" intensity="600" align="center">
              {t('pending')}
            </Text.Body>
          )}
          <SummaryRows
            rows={[
              [t('number'), formatPhone(order.identifierValue)],
              [t('operator'), order.companyName],
              [t('package'), order.packageName],
            ]}
          />
        </View>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button.Primary isFullWidth onPress={() => navigation.navigate(Routes.TELEPHONY_HUB)}>
          {t('done', { context })}
        </Button.Primary>
      </SafeAreaView>
    </View>
  )
}

function Failed({ order }: Pick<ResultProps, 'order'>) {
  const { t } = useTexts()
  const navigation = useKuvoNavigation()
  const leave = () => navigation.navigate(Routes.TELEPHONY_HUB)
  // replace puts the next screen where this one was, so going back doesn't lead to the failed
  // attempt. An order that came through the summary has its productId and returns there; one
  // opened from the hub's list has none, so the product must first be chosen in the catalogue.
  const tryAgain = () => navigation.replace(order.productId ? Routes.RECHARGE_SUMMARY : Routes.PRODUCT_CATALOG, order)
  return (
    <MessageScreen
      title={t('failed.title')}
      description={t('failed.description', {
        amount: formatAmount(order.amount),
        number: formatPhone(order.identifierValue),
      })}
      handleOnClose={leave}
      actions={
        <>
          <Button.Primary isFullWidth onPress={tryAgain}>
            {t('failed.again')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={leave}>
            {t('failed.leave')}
          </Button.Ghost>
        </>
      }
    />
  )
}

/**
 * flexGrow lets short content fill the height of the ScrollView, while longer content can still
 * outgrow it and scroll.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1 },
  texts: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing24 },
  amount: { alignSelf: 'center' },
  footer: { paddingHorizontal: theme.Spacing24, paddingTop: theme.Spacing12, paddingBottom: theme.Spacing16 },
}))
