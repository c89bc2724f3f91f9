import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { CupoIncentiveData } from '../../aggregation/useInstallmentsIncentiveData'
import { IncentiveCardBase, IncentiveTerms } from './IncentiveCardBase'

/** In how many instalments the credit line can be used, where, and until when. */
export function CupoIncentiveCard({ data: { title, options, terms, onPress } }: { data: CupoIncentiveData }) {
  const styles = useStyles()
  return (
    <IncentiveCardBase onPress={onPress}>
      <Text.Title role="button" onPress={() => onPress()}>
        {title}
      </Text.Title>
      <View style={styles.options}>
        {options.map((option, index) => (
          <Option key={`${option.installments}-${option.location}`} {...option} useKuvoBackground={index % 2 === 1} />
        ))}
      </View>
      <IncentiveTerms>{terms}</IncentiveTerms>
    </IncentiveCardBase>
  )
}

type OptionProps = CupoIncentiveData['options'][number] & { useKuvoBackground: boolean }

function Option({ installments, location, until, isZeroInterest, useKuvoBackground }: OptionProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.marketplace-incentive-carousel' })
  const styles = useStyles()
  return (
    <View style={[styles.option, useKuvoBackground && styles.kuvo]}>
      <View style={styles.row}>
        <Text.Title variant="group">{t('installments.label', { installments })}</Text.Title>
        {isZeroInterest && (
          <View style={styles.badge}>
            <Text.Title variant="caption" color="contrast" style={styles.badgeText}>
              0 %
            </Text.Title>
          </View>
        )}
      </View>
      <Text.Legal>{location}</Text.Legal>
      {until ? (
        <Text.Legal>{t('footer.until', { date: until, interpolation: { escapeValue: false } })}</Text.Legal>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  options: { flexDirection: 'row', gap: theme.Spacing8 },
  option: { flex: 1, padding: theme.Spacing8, borderRadius: borderRadius.md, backgroundColor: colors.orange[50] },
  kuvo: { backgroundColor: colors.kuvo[50] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    width: 35,
    height: 17,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.sm,
    backgroundColor: colors.kuvo[700],
  },
  badgeText: { lineHeight: 17 },
}))
