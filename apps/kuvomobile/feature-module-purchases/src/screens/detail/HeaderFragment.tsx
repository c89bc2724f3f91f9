import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useGoHome, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Purchase } from '../../types'
import { shortIdOf } from '../../utilities'
import { type PurchaseDetailParams, useScreenContext } from './ScreenContextProvider'

const PADDING_TOP = 24

/** The one place where all of it was bought; the parcels of several sellers tell that themselves. */
function placeOf({ ally, store, orders }: Purchase) {
  const sellers = orders?.flatMap(({ packages }) => packages?.map(({ products }) => (products?.ally ?? ally)?.id) ?? [])
  return new Set(sellers).size > 1 ? undefined : (ally?.name ?? store?.name)
}

/** The way back, which purchase this is, when and where it was made. */
export function HeaderFragment() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.detail' })
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  const navigation = useKuvoNavigation()
  const goHome = useGoHome()
  const { params } = useKuvoRoute<PurchaseDetailParams>()
  const purchase = useScreenContext().data?.purchase
  const goBack = () => (params.fromCheckout || !navigation.canGoBack() ? goHome() : navigation.goBack())
  const day = getFormattedDate(purchase?.purchaseDateIso, DateFormats.DAY_AND_MONTH) || purchase?.date
  const summary = [day, purchase && placeOf(purchase)].filter(Boolean).join(', ')
  return (
    <>
      <View style={[styles.row, { marginTop: top + PADDING_TOP }]}>
        <Touchable aria-label={t('back')} onPress={goBack} style={styles.box}>
          <Icon name={IconName.Left} color="interactive" />
        </Touchable>
        <Text.Title variant="body" role="heading">
          {t('title')}
        </Text.Title>
        <View style={styles.box} />
      </View>
      {purchase && (
        <View style={styles.summary}>
          <View style={styles.id}>
            <Text.Title variant="group">{shortIdOf(purchase)}</Text.Title>
          </View>
          <Text.Body align="center">{summary}</Text.Body>
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  summary: { alignItems: 'center', gap: theme.Spacing8 },
  id: {
    paddingHorizontal: theme.Spacing8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: theme.Spacing8,
    backgroundColor: theme.uiKit.colors.neutral[100],
  },
}))
