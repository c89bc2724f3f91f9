import { CurrencyV2 } from '@kuvo/deposits-ui-components'
import { LoadFailed, TemporaryColors, Touchable } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAmountVisibility } from '../data/useAmountVisibility'
import { YIELDS_AMOUNT_PREFIX } from '../entry/source'
import { YieldsAssets } from '../YieldsAssets'
import { useYieldsSummaryContext } from './YieldsSummaryContext'

/** Nothing has been earned yet: money would. */
function NewAccount() {
  const { t } = useTranslation('feature-module-yields', { keyPrefix: 'yields.screens.summary.new-account' })
  const { data, actions } = useYieldsSummaryContext()
  const styles = useStyles()
  return (
    <>
      <View style={styles.invitation}>
        <YieldsAssets.GrayCoinsImage width={200} />
        <Text.Title variant="screen" align="center" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {t('description')}
        </Text.Body>
        <Button.Primary
          isFullWidth
          iconLeft={<Icon name={IconName.Add} color="contrast" />}
          onPress={actions.handleGoToDeposits}
        >
          {t('cta')}
        </Button.Primary>
      </View>
      <View role="separator" style={styles.divider} />
      <View style={styles.footer}>
        <Text.Title variant="subsection">{t('interest-title')}</Text.Title>
        <Touchable
          activeOpacity={0.8}
          aria-label={t('interest-title')}
          onPress={actions.handleGoToInfo}
          style={styles.row}
        >
          <Rate>{data.account?.yieldsSummary?.interestRate}</Rate>
          <Icon name={IconName.ChevronRight} />
        </Touchable>
      </View>
    </>
  )
}

const Rate = ({ children }: { children?: string | null }) => {
  const styles = useStyles()
  if (!children) return null
  return (
    <View style={styles.pill}>
      <Text.Title variant="group" style={styles.rate}>
        {children}
      </Text.Title>
    </View>
  )
}

function Optimal() {
  const { t } = useTranslation('feature-module-yields', { keyPrefix: 'yields.screens.summary' })
  const { data, statuses, actions } = useYieldsSummaryContext()
  const yields = data.account?.yieldsSummary
  const total = useAmountVisibility(yields?.totalEarnedByAccount?.formatted)
  const styles = useStyles()
  if (statuses.hasFailed) return <LoadFailed title={t('failed')} onRetry={actions.handleRefresh} />
  if (!yields) return <Shapes />
  return (
    <View style={styles.summary}>
      <View ref={data.anchors.total} collapsable={false} style={styles.total}>
        <Text.Body variant="large" intensity="weak">
          {t('total')}
        </Text.Body>
        <CurrencyV2.Title formatted={total} prefix={YIELDS_AMOUNT_PREFIX} style={styles.hero} />
      </View>
      <View>
        {yields.previousDayYieldEarned && (
          <Earned label={t('yesterday')} formatted={yields.previousDayYieldEarned.formatted} />
        )}
        {yields.totalEarnedByPockets && (
          <Earned label={t('pockets')} formatted={yields.totalEarnedByPockets.formatted} />
        )}
        <View ref={data.anchors.rate} collapsable={false}>
          <Touchable activeOpacity={0.8} onPress={actions.handleGoToInfo} style={styles.line}>
            <Text.Body variant="large" style={styles.label}>
              {t('rate')}
            </Text.Body>
            <Rate>{yields.interestRate}</Rate>
            <Icon name={IconName.ChevronRight} />
          </Touchable>
        </View>
      </View>
      <View ref={data.anchors.details} collapsable={false}>
        <Button.Primary isFullWidth onPress={actions.handleGoToDetails}>
          {t('details')}
        </Button.Primary>
      </View>
    </View>
  )
}

function Earned({ label, formatted }: { label: ReactNode; formatted: { full: string } }) {
  const styles = useStyles()
  const visible = useAmountVisibility(formatted)
  return (
    <View accessible style={styles.line}>
      <Text.Body variant="large" style={styles.label}>
        {label}
      </Text.Body>
      <CurrencyV2.Title isOneLine formatted={visible} />
    </View>
  )
}

function Shapes() {
  const styles = useStyles()
  const look = { colorScheme: 'neutral_strong', rounded: 12 } as const
  return (
    <View aria-busy style={styles.summary}>
      <Skeleton {...look} style={styles.totalShape} />
      {[1, 2, 3].map((line) => (
        <Skeleton key={line} {...look} style={styles.lineShape} />
      ))}
    </View>
  )
}

export const UIVariants = { Optimal, NewAccount }

const useStyles = makeStyles((theme) => ({
  invitation: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing24,
  },
  divider: { width: '100%', height: 1, backgroundColor: theme.color.stroke.neutral.weak },
  footer: { gap: theme.Spacing12, padding: theme.Spacing24 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: theme.Spacing8 },
  pill: {
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing12,
    borderRadius: theme.border.radius.round[24],
    backgroundColor: TemporaryColors.ColorBackgroundSuccessDefault2,
  },
  rate: { color: TemporaryColors.ColorTextSuccessDefault },
  summary: { gap: theme.Spacing32, padding: theme.Spacing24 },
  total: { gap: theme.Spacing4 },
  hero: { ...textStyleOf(fontSize.moneyLarge), color: TemporaryColors.ColorTextSuccessDefault },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, minHeight: 56 },
  label: { flex: 1 },
  totalShape: { width: '70%', height: 72 },
  lineShape: { height: 40 },
}))
