import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Amount, EmptyState, LoadFailed, SelectorList, Touchable } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, RadioButton, Tabs, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PaidWithCredit } from '../../components/PaidWithCredit'
import { TopUpPage } from '../../components/TopUpPage'
import { useGetTopUpByCompany } from '../../data/queries'
import type { TopUpProduct } from '../../data/topUps'
import { formatAmount, formatPhone } from '../../formats'
import type { TopUpReceiver } from '../../TopUpOrder'
import { balanceOffers, isWithin, type Offer, openProductOf, packagesOf } from './catalogue'
import { OtherAmount } from './OtherAmount'

type Tab = 'balance' | 'packages'

const useTexts = () => useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.product-catalog' })

/** Which product of the operator, and for how much. */
export function ProductCatalog() {
  const { t } = useTexts()
  const { params } = useKuvoRoute<TopUpReceiver>()
  const { data, isPending, isLoadingError, refetch } = useGetTopUpByCompany(params.companyCode)
  const products = data?.products ?? []
  const styles = useStyles()
  if (products.length > 0) return <Catalogue products={products} />
  return (
    <TopUpPage title={t('nav-title')}>
      {isPending && <Skeleton rounded={16} style={styles.waiting} />}
      {isLoadingError && <LoadFailed title={t('failed')} onRetry={refetch} />}
      {data && (
        <EmptyState title={t('empty.title', { operator: params.companyName })} description={t('empty.description')} />
      )}
    </TopUpPage>
  )
}

function Catalogue({ products }: { products: TopUpProduct[] }) {
  const { t } = useTexts()
  const { params } = useKuvoRoute<TopUpReceiver>()
  const navigation = useKuvoNavigation()
  const available = useAppSelector(({ lending }) => lending.kuvoCupo.remainingBalance)
  const styles = useStyles()

  const balance = balanceOffers(products)
  const packages = packagesOf(products)
  const openProduct = openProductOf(products)
  const [tab, setTab] = useState<Tab>(balance.length > 0 || openProduct ? 'balance' : 'packages')
  const [offer, setOffer] = useState<Offer>()
  const [isOther, setIsOther] = useState(false)

  const isPossible = !isOther || (openProduct !== undefined && isWithin(offer?.amount ?? 0, openProduct))
  const missing = (offer?.amount ?? 0) - (available ?? Number.POSITIVE_INFINITY)

  function choose(chosen: Offer | undefined) {
    setIsOther(false)
    setOffer(chosen)
  }
  function chooseOther(amount: number) {
    if (openProduct) setOffer({ productId: openProduct.productId, name: openProduct.productDescription, amount })
  }
  function goOn() {
    if (!offer) return
    const { name, ...chosen } = offer
    const packageName = tab === 'packages' ? name : undefined
    navigation.navigate(Routes.RECHARGE_SUMMARY, { ...params, ...chosen, packageName })
  }

  return (
    <TopUpPage
      title={t('nav-title')}
      footer={
        <>
          {missing > 0 && isPossible && (
            <Text.Body role="alert" color="danger" intensity="700" align="center">
              {t('missing', { amount: formatAmount(missing) })}
            </Text.Body>
          )}
          <Button.Primary isFullWidth disabled={!offer || !isPossible || missing > 0} onPress={goOn}>
            {t('cta')}
          </Button.Primary>
        </>
      }
    >
      <View style={styles.head}>
        <Text.Body variant="large" intensity="600">
          {t('receiver', { number: formatPhone(params.identifierValue) })}
        </Text.Body>
        {offer?.amount ? <Amount value={offer.amount} /> : <Text.Title variant="screen">{t('title')}</Text.Title>}
      </View>
      {packages.length > 0 && (balance.length > 0 || openProduct) && (
        <Tabs
          value={tab}
          onValueChange={(value) => {
            setTab(value as Tab)
            choose(undefined)
          }}
        >
          <Tabs.List>
            <Tabs.Trigger value="balance">{t('balance')}</Tabs.Trigger>
            <Tabs.Trigger value="packages">{t('packages')}</Tabs.Trigger>
          </Tabs.List>
        </Tabs>
      )}
      {tab === 'balance' ? (
        <View role="radiogroup" aria-label={t('balance')} style={styles.grid}>
          {balance.map((each) => (
            <Chip
              key={each.amount}
              label={formatAmount(each.amount)}
              isChosen={!isOther && each.amount === offer?.amount}
              onPress={() => choose(each)}
            />
          ))}
          {openProduct && (
            <Chip
              label={t('other')}
              isChosen={isOther}
              onPress={() => {
                choose(undefined)
                setIsOther(true)
              }}
            />
          )}
        </View>
      ) : (
        packages.map(({ group, offers }) => (
          <View key={group} role="radiogroup" aria-label={t(`groups.${group}`)} style={styles.group}>
            <Text.Title>{t(`groups.${group}`)}</Text.Title>
            <SelectorList.Root>
              <SelectorList.Items
                data={offers}
                keyExtractor={({ productId, amount }) => `${productId} ${amount}`}
                renderItem={(each) => {
                  const isChosen = each.productId === offer?.productId && each.amount === offer.amount
                  const amount = formatAmount(each.amount)
                  return (
                    <RadioButton
                      value={each.productId}
                      checked={isChosen}
                      onValueChange={() => choose(each)}
                      accessibilityLabel={`${each.name}, ${amount}`}
                      style={styles.package}
                    >
                      <Text.Body variant="large" intensity="strong" style={styles.name}>
                        {each.name}
                      </Text.Body>
                      <Text.Title>{amount}</Text.Title>
                    </RadioButton>
                  )
                }}
              />
            </SelectorList.Root>
          </View>
        ))
      )}
      {isOther && openProduct && <OtherAmount product={openProduct} amount={offer?.amount} onChange={chooseOther} />}
      <PaidWithCredit />
    </TopUpPage>
  )
}

interface ChipProps {
  label: string
  isChosen: boolean
  onPress: () => void
}

function Chip({ label, isChosen, onPress }: ChipProps) {
  const styles = useStyles()
  return (
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.chip, isChosen && styles.chosen]}>
      <Text.Title color={isChosen ? 'kuvo' : 'neutral'} intensity={isChosen ? '700' : '900'} numberOfLines={1}>
        {label}
      </Text.Title>
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  head: { minHeight: 108, gap: theme.Spacing4 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing12 },
  chip: {
    flexGrow: 1,
    // Two in a row on a narrow phone: an amount is never cut.
    flexBasis: 96,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.Spacing8,
    borderWidth: 2,
    borderColor: colors.neutral[50],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  chosen: { borderColor: colors.kuvo[700], backgroundColor: colors.kuvo[50], boxShadow: 'none' },
  group: { gap: theme.Spacing12 },
  package: { minHeight: 64, paddingHorizontal: theme.Spacing16, paddingVertical: theme.Spacing8 },
  name: { flex: 1 },
  waiting: { height: 320 },
}))
