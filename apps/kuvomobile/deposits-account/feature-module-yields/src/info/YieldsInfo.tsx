import { Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSavingsAccount } from '../data/useSavingsAccount'
import { YieldsAssets } from '../YieldsAssets'

export const YIELDS_INFO_ITEM_DOT = '•'

export function useYieldsInfo() {
  const { t } = useTranslation('feature-module-yields', { keyPrefix: 'yields.screens.info' })
  const interestRate = useSavingsAccount().data?.yieldsSummary?.interestRate
  return {
    translations: {
      title: t('title'),
      cardTitle: t('card-title'),
      availabilityInfo: t('availability-info'),
      interestRateInfo: t('interest-rate-info', { context: interestRate ? undefined : 'unknown', interestRate }),
    },
  }
}

/** Where the earnings come from. */
export function YieldsInfo() {
  const { title, cardTitle, availabilityInfo, interestRateInfo } = useYieldsInfo().translations
  const styles = useStyles()
  return (
    <ScrollView {...scrollByKeyboard} style={styles.page} contentContainerStyle={styles.content}>
      <YieldsAssets.BarChart width={200} />
      <Text.Title variant="screen" role="heading">
        {title}
      </Text.Title>
      <View style={styles.card}>
        <Text.Title>{cardTitle}</Text.Title>
        {[availabilityInfo, interestRateInfo].map((info) => (
          <View key={info} accessible style={styles.row}>
            <Text.Body variant="large">{YIELDS_INFO_ITEM_DOT}</Text.Body>
            <Text.Body variant="large" style={styles.info}>
              {info}
            </Text.Body>
          </View>
        ))}
      </View>
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.color.background.neutral.default },
  content: { gap: theme.Spacing24, padding: theme.Spacing24 },
  card: {
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round[12],
  },
  row: { flexDirection: 'row', gap: theme.Spacing8 },
  info: { flex: 1 },
}))
