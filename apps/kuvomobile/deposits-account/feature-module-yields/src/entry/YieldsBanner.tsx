import { CurrencyV2 } from '@kuvo/deposits-ui-components'
import { GradientBox, TemporaryColors, Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { type KuvoTheme, makeStyles, useTheme } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAmountVisibility } from '../data/useAmountVisibility'
import { YieldsAssets } from '../YieldsAssets'
import { YIELDS_AMOUNT_PREFIX, YIELDS_EVENT_SOURCE } from './source'
import type { EntryProps } from './YieldsInfo'

export const getGradientConfig = ({ color }: Pick<KuvoTheme, 'color'>) => ({
  bgStart: { x: 0, y: 1 },
  bgEnd: { x: 1, y: 0 },
  bgColors: [color.background.interactive.default, TemporaryColors.ColorBackgroundInteractiveStronger],
  rounded: 16,
})

/** What the account earned yesterday. */
export function YieldsBanner({ account, handleGoToYieldsSummary }: EntryProps) {
  const { t } = useTranslation('feature-module-yields')
  const earned = useAmountVisibility(account.yieldsSummary?.previousDayYieldEarned?.formatted)
  const styles = useStyles()
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => handleGoToYieldsSummary(YIELDS_EVENT_SOURCE.HOME_BANNER)}
      style={styles.banner}
    >
      <GradientBox {...getGradientConfig(useTheme())} style={styles.row}>
        <View style={styles.words}>
          <Text.Title color="contrast">{t('yields.components.yields-banner.title')}</Text.Title>
          <CurrencyV2.Body isOneLine formatted={earned} prefix={YIELDS_AMOUNT_PREFIX} style={styles.amount} />
        </View>
        <View style={styles.end}>
          <YieldsAssets.CoinsBackgroundImage width={72} />
          <Icon name={IconName.ChevronRight} color="contrast" />
        </View>
      </GradientBox>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  banner: { width: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
  },
  words: { flex: 1 },
  amount: { color: TemporaryColors.ColorTextSuccessWeak },
  end: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
