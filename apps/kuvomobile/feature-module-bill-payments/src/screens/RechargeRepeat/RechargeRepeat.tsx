/*
 * Shows what an earlier top-up was and lets the person order the same again. The payment arrives
 * in the route params, and the operator's current products are fetched by its company code. Once
 * they are there, Again matches them to the paid amount with offersFor and shows one of three
 * things: a way to the catalogue, a single button, or a list to choose from. Nothing is paid here;
 * a chosen offer is carried to the summary screen together with the receiver.
 */
import { Amount, LoadFailed, SelectorList } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCanTopUp } from '../../BillPaymentsEntry'
import { SummaryRows } from '../../components/SummaryRows'
import { TopUpPage } from '../../components/TopUpPage'
import { useGetTopUpByCompany } from '../../data/queries'
import type { RecentTopUp, TopUpProduct } from '../../data/topUps'
import { formatAmount, formatDateTime, formatPhone } from '../../formats'
import { receiverOf } from '../../TopUpOrder'
import { type Offer, offersFor } from '../ProductCatalog/catalogue'

const useTexts = () => useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.recharge-repeat' })
/**
 * RechargeRepeat and Again both read the payment from the route, so Again needs only the products
 * as a prop.
 */
const usePayment = () => useKuvoRoute<{ payment: RecentTopUp }>().params.payment

/** An earlier top-up, and the same again. */
export function RechargeRepeat() {
  const { t } = useTexts()
  const payment = usePayment()
  const { amount, operatorName, dateTime, companyCode } = payment
  // Runs before canTopUp is looked at, because a hook can't stand behind a condition. Whoever
  // can't top up sees neither its skeleton nor its failure.
  const { data, isPending, isLoadingError, refetch } = useGetTopUpByCompany(companyCode)
  const canTopUp = useCanTopUp()
  const styles = useStyles()
  return (
    <TopUpPage title={t('nav-title')} hasClose={false}>
      <View style={styles.head}>
        <Text.Body variant="large" intensity="600">
          {t('title')}
        </Text.Body>
        <Amount value={amount} />
      </View>
      <SummaryRows
        rows={[
          [t('number'), formatPhone(receiverOf(payment).identifierValue)],
          [t('operator'), operatorName],
          [t('date'), formatDateTime(dateTime)],
        ]}
      />
      {canTopUp ? (
        <>
          {isPending && <Skeleton rounded={16} style={styles.waiting} />}
          {isLoadingError && <LoadFailed onRetry={refetch} />}
          {data && <Again products={data.products} />}
        </>
      ) : (
        <Text.Body intensity="600">{t('unavailable')}</Text.Body>
      )}
    </TopUpPage>
  )
}

/** The list of earlier ones names no product: it is found again by what it cost. */
function Again({ products }: { products: TopUpProduct[] }) {
  const { t } = useTexts()
  const payment = usePayment()
  const { amount, operatorName } = payment
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const receiver = receiverOf(payment)
  // Only offers of exactly this amount come back. For 7000 without a fixed product at that price,
  // balance is still filled if the operator has an open product whose limits include 7000.
  const { balance, packages } = offersFor(products, amount)

  // The offer's name is taken off so that it doesn't end up in the params; the summary shows
  // packageName instead. That one stays undefined for balance, which is how the next screens tell
  // it from a package.
  function open({ name, ...offer }: Offer, packageName?: string) {
    navigation.navigate(Routes.RECHARGE_SUMMARY, { ...receiver, ...offer, packageName })
  }

  const openCatalogue = () => navigation.navigate(Routes.PRODUCT_CATALOG, receiver)
  // Balance goes first, then the packages. With balance and two packages at 20,000, only holds the
  // balance and others the two packages; with no match at all, only is undefined and the first
  // branch below applies.
  const [only, ...others] = [
    ...(balance ? [{ offer: balance, packageName: undefined }] : []),
    ...packages.map((offer) => ({ offer, packageName: offer.name })),
  ]
  if (!only) {
    return (
      <>
        <Text.Body variant="large" intensity="600">
          {t('gone', { operator: operatorName, amount: formatAmount(amount) })}
        </Text.Body>
        <Button.Primary isFullWidth onPress={openCatalogue}>
          {t('see-catalogue')}
        </Button.Primary>
      </>
    )
  }
  // The label may use the earlier amount, since offersFor lets through no offer that costs
  // anything else.
  if (others.length === 0) {
    return (
      <Button.Primary isFullWidth onPress={() => open(only.offer, only.packageName)}>
        {t('cta', { amount: formatAmount(amount) })}
      </Button.Primary>
    )
  }
  // Several products cost the same, so the price can't tell them apart and the person picks by
  // name.
  return (
    <View style={styles.choice}>
      <Text.Title variant="section">{t('which')}</Text.Title>
      <SelectorList.Root>
        <SelectorList.Items
          data={[only, ...others]}
          keyExtractor={({ offer }) => offer.productId}
          renderItem={({ offer, packageName }) => (
            <SelectorList.Item onPress={() => open(offer, packageName)}>
              <Text.Body variant="large" intensity="strong" style={styles.name}>
                {offer.name}
              </Text.Body>
              <Icon name="chevron-right" size={20} color="kuvo" intensity="700" />
            </SelectorList.Item>
          )}
        />
      </SelectorList.Root>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  head: { gap: theme.Spacing4 },
  choice: { gap: theme.Spacing12 },
  name: { flex: 1 },
  waiting: { height: 48 },
}))
