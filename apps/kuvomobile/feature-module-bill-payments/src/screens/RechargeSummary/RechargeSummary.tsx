/*
 * Shows the whole order once more and pays for it when the button is pressed. A payment that goes
 * through replaces the navigation history with the hub and the status screen. If the mutation
 * rejects because of an earlier top-up, press opens a sheet that asks whether this is to be
 * another one, and confirming it calls pay again with isAnother set. Other failures appear as a
 * banner above the button, worded by reasonOf.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { EarlierRequestOpenError } from '@kuvo/data-access-graphql'
import { useMomentText } from '@kuvo/shared-hooks'
import { Amount, ConfirmSheet } from '@kuvo/ui-components'
import { Banner, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureModuleBillPaymentsRoutes as Routes,
  useIsInSight,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { BillPaymentsRoutes } from '../../BillPaymentsRoutes'
import { usePaymentDay } from '../../components/PaidWithCredit'
import { SummaryRows } from '../../components/SummaryRows'
import { TermsLink } from '../../components/TermsLink'
import { TopUpPage } from '../../components/TopUpPage'
import type { OpenTopUp } from '../../data/openTopUps'
import { SameTopUpError, useCreateTopUpPayment } from '../../data/useCreateTopUpPayment'
import { formatAmount, formatPhone } from '../../formats'
import type { TopUpOrder } from '../../TopUpOrder'
import { reasonOf } from './reasonOf'

/** What the person has to know of before they pay for another one. */
interface Earlier {
  topUp: OpenTopUp
  /**
   * The first two come from a SameTopUpError, depending on whether the earlier one has arrived;
   * 'unknown' belongs to an EarlierRequestOpenError.
   */
  context: 'pending' | 'arrived' | 'unknown'
}

/**
 * Returns undefined for every other error. press and the footer both rely on that to decide
 * between the question and the banner, so one failure never sets off both.
 */
function earlierOf(error: unknown): Earlier | undefined {
  if (error instanceof SameTopUpError) {
    return { topUp: error.earlier, context: error.hasArrived ? 'arrived' : 'pending' }
  }
  if (error instanceof EarlierRequestOpenError) return { topUp: error.earlier as OpenTopUp, context: 'unknown' }
}

/** All of the top-up once more, before it is paid. */
export function RechargeSummary() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.recharge-summary' })
  const { params: order } = useKuvoRoute<TopUpOrder>()
  const { companyCode, companyName, identifierValue, productId, packageName, amount } = order
  const navigation = useKuvoNavigation()
  // A function and not a value: it is called after the payment has been answered, when the person
  // may have left the screen.
  const isInSight = useIsInSight()
  const paymentDay = usePaymentDay()
  const { mutateAsync, isPending, error } = useCreateTopUpPayment()
  const question = useRef<BottomSheetModal>(null)
  const [earlier, setEarlier] = useState<Earlier>()
  const momentText = useMomentText()
  const styles = useStyles()

  // Rejects when the mutation does, so each caller has to deal with the failure: press catches it,
  // and the sheet gets the promise from onConfirm. Don't hand pay itself to onPress, since the
  // press event would then arrive as isAnother and count as a yes.
  async function pay(isAnother = false) {
    const { operationId } = await mutateAsync({
      companyCode,
      productId,
      phoneNumber: identifierValue,
      amount,
      isAnother,
    })
    // Whoever has left hears of it as soon as the operator has answered.
    if (!isInSight()) return
    // The order goes along because the status screen shows its number, operator and package, and
    // needs it for another try. In the reset below, index 1 makes this the visible route, with the
    // hub beneath it.
    const status = { name: BillPaymentsRoutes.RECHARGE_STATUS, params: { ...order, operationId } }
    // Nobody gets back to what is paid.
    navigation.reset({ index: 1, routes: [{ name: Routes.TELEPHONY_HUB }, status] })
  }

  // A failure that isn't about an earlier top-up can be dropped here, as the mutation keeps it in
  // error and the footer shows it. The question is not presented once the screen is out of sight.
  function press() {
    pay().catch((failure) => {
      const found = earlierOf(failure)
      if (!found || !isInSight()) return
      setEarlier(found)
      question.current?.present()
    })
  }

  /** The sheet is there before there is anything to ask. */
  function textsFor({ topUp, context }: Partial<Earlier> = {}) {
    // Until press has found something, earlier is undefined and the default {} leads here.
    if (!topUp) return { title: '' }
    // These belong to the earlier top-up and may differ from the order on this screen. An open one
    // without a note leaves both undefined.
    const { amount, ending } = topUp.note ?? {}
    return {
      title: t('earlier.title', { context, moment: momentText(topUp.since) }),
      description: t('earlier.description', { context, amount: formatAmount(amount), ending }),
    }
  }

  // The price of the present order, used by the pay button and by the sheet's confirm button
  // alike.
  const total = formatAmount(amount)
  return (
    <TopUpPage
      title={t('nav-title')}
      footer={
        <>
          {error && !isPending && !earlierOf(error) && <Failure reason={reasonOf(error)} />}
          <TermsLink />
          <Button.Primary isFullWidth isLoading={isPending} onPress={press}>
            {t('cta', { amount: total })}
          </Button.Primary>
        </>
      }
    >
      <View style={styles.head}>
        <Text.Body variant="large" intensity="600">
          {t('title')}
        </Text.Body>
        <Amount value={amount} />
      </View>
      <SummaryRows
        rows={[
          [t('number'), formatPhone(identifierValue)],
          [t('operator'), companyName],
          [t('package'), packageName],
          [t('paid-with'), t('credit-line')],
          [t('payment-day'), paymentDay],
        ]}
      />
      <ConfirmSheet
        ref={question}
        {...textsFor(earlier)}
        confirmLabel={t('earlier.another', { amount: total })}
        cancelLabel={t('earlier.wait')}
        failedText={(failure) => t('failed', { context: reasonOf(failure) })}
        onConfirm={() => pay(true)}
      />
    </TopUpPage>
  )
}

/**
 * The reason picks the text through i18next's context: a refusal with the code INSUFFICIENT_CREDIT
 * becomes 'credit' in reasonOf and looks for the key failed_credit.
 */
function Failure({ reason }: { reason: string }) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.recharge-summary' })
  // What may well have arrived is no failure.
  const type = reason === 'unknown' ? 'warning' : 'danger'
  return <Banner role="alert" type={type} avatarIcon="warning" description={t('failed', { context: reason })} />
}

const useStyles = makeStyles((theme) => ({ head: { gap: theme.Spacing4 } }))
