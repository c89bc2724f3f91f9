import { useAppSelector } from '@kuvo/shared-feature-lending'
import { CupoState } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Icon, NavButton, Tag, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { LEAST_TOP_UP } from './data/topUps'

/** Whether this person's credit line pays for a top-up today. */
export const useCanTopUp = () =>
  useAppSelector(
    ({ lending: { loadStatus, kuvoCupo } }) =>
      loadStatus === 'loaded' &&
      kuvoCupo.state.value === CupoState.AVAILABLE &&
      (kuvoCupo.remainingBalance ?? 0) >= LEAST_TOP_UP,
  )

/** The way into the top-ups, for whoever can use them: ask `useCanTopUp`. */
export function BillPaymentsEntry() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'components.bill-payments-entry' })
  const navigation = useKuvoNavigation()
  const { aqua } = useTheme().uiKit.colors
  const styles = useStyles()
  const open = () => navigation.navigate(Routes.BILL_PAYMENTS, { screen: Routes.TELEPHONY_HUB })
  return (
    <View style={styles.card}>
      <View style={styles.offer}>
        <Touchable activeOpacity={0.8} onPress={open} style={styles.texts}>
          <View style={styles.title}>
            <Text.Title intensity="950">{t('title')}</Text.Title>
            <Tag
              type="other"
              label={t('tag')}
              backgroundColor={aqua[100]}
              borderColor={aqua[200]}
              textColor={aqua[700]}
            />
          </View>
          <Text.Body intensity="600">{t('subtitle')}</Text.Body>
        </Touchable>
        <NavButton.Secondary size="sm" icon={<Icon name="right" />} aria-label={t('open')} onPress={open} />
      </View>
      <View style={styles.promo}>
        <Icon name="star-four" size={16} intensity="600" />
        <Text.Body intensity="600" align="center" numberOfLines={1}>
          {t('promo')}
        </Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flexGrow: 1,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  offer: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, padding: theme.Spacing16 },
  texts: { flex: 1, gap: theme.Spacing4 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.Spacing8 },
  promo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderTopWidth: 1,
    borderColor: colors.neutral[200],
  },
}))
