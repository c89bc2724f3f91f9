import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { CupoState } from '@kuvo/shared-state'
import { ProgressBar, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { calculateUsedPercentage } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** How much of the credit line is in use. The figures are the server's, also where they don't add up. */
export function CupoProgression() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cupo.cupo-educational-modal' })
  const {
    totalKuvoCupo: total = 0,
    usedKuvoCupo: used = 0,
    remainingBalance: remaining = 0,
    state,
  } = useAppSelector(({ lending }) => lending.kuvoCupo)
  const styles = useStyles()
  return (
    <View style={styles.gauge}>
      <Typography variant="TitleLgStrong" color="ColorTextBaseStrong">
        {t('total-label', { total: formatCurrency(total) })}
      </Typography>
      <ProgressBar size="sm" colorSchema="primary" percentage={calculateUsedPercentage(used, total)} />
      <View style={styles.row}>
        <Figure label={t('used-label')} amount={used} />
        <Figure
          label={t(state.value === CupoState.AVAILABLE ? 'remaining-label' : 'unused-label')}
          amount={remaining}
        />
      </View>
    </View>
  )
}

const Figure = ({ label, amount }: { label: string; amount: number }) => (
  <View>
    <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
      {label}
    </Typography>
    <Typography variant="TitleLgStrong" color="ColorTextBaseStrong">
      {formatCurrency(amount)}
    </Typography>
  </View>
)

const useStyles = makeStyles((theme) => ({
  gauge: { gap: theme.Spacing12, marginTop: theme.Spacing8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
}))
