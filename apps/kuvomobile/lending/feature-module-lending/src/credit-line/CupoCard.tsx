import { formatCurrency } from '@kuvo/currency-util-format'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { borderRadius, colors, elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoIcon } from './InfoIcon'

export interface CupoAmounts {
  remainingBalance?: number
  usedKuvoCupo?: number
}

export interface CupoLook {
  /** A status stands alone, without amounts. */
  form: 'active' | 'greyed' | 'status'
  /** Keys of texts. */
  label: string
  used?: string
  hasInfo?: boolean
  isUsedWeak?: boolean
  band?: 'information' | 'warning'
  message?: string
}

interface CupoCardProps extends CupoAmounts {
  look: CupoLook
  /** In place of the band at the card's foot. */
  foot?: ReactNode
}

/** The credit line in numbers, or in one word, and under it what to do about it. */
export function CupoCard({ look, remainingBalance, usedKuvoCupo, foot }: CupoCardProps) {
  const { t } = useTranslation('feature-module-lending')
  const styles = useStyles()
  const { form, label, used = 'big-cupo.labels.used', hasInfo, isUsedWeak, band, message } = look
  const isActive = form === 'active'
  return (
    <View style={styles.card}>
      <View style={styles.main}>
        {form === 'status' ? (
          <Typography variant="BodyLgDefault" color="ColorTextBaseWeakest">
            {t(label)}
          </Typography>
        ) : (
          <>
            <View style={styles.row}>
              <Typography
                variant="BodyLgDefault"
                color={isActive ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeakest'}
                style={styles.label}
              >
                {t(label)}
              </Typography>
              <View style={styles.value}>
                <Typography
                  variant="HeadlineMdStrong"
                  color={isActive ? 'ColorTextBaseStrong' : 'ColorTextBaseWeakest'}
                >
                  {formatCurrency(remainingBalance)}
                </Typography>
                {hasInfo && <InfoIcon color={isActive ? 'ColorIconPrimaryDefault' : 'ColorIconBaseWeakest'} />}
              </View>
            </View>
            <View style={styles.divider} />
            <View style={styles.row}>
              <Typography variant="BodySmDefault" color={isUsedWeak ? 'ColorTextBaseDefault' : 'ColorTextBaseStrong'}>
                {t(used)}
              </Typography>
              <Typography variant="TitleSmDefault" color={isUsedWeak ? 'ColorTextBaseDefault' : 'ColorTextBaseStrong'}>
                {formatCurrency(usedKuvoCupo)}
              </Typography>
            </View>
          </>
        )}
      </View>
      {message && (
        <View style={styles.band}>
          <View style={[styles.point, band === 'warning' && styles.warning]} />
          <Typography variant="BodySmDefault" color="ColorTextInvertDefault" style={styles.message}>
            {t(message)}
          </Typography>
        </View>
      )}
      {foot}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    borderRadius: borderRadius.xl,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  main: { gap: theme.Spacing16, paddingVertical: 20, paddingHorizontal: theme.Spacing24 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing12,
  },
  label: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  divider: { height: 1, backgroundColor: theme.ColorBorderBaseWeak },
  band: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    borderBottomLeftRadius: borderRadius.xl,
    borderBottomRightRadius: borderRadius.xl,
    backgroundColor: colors.neutral[900],
  },
  point: { width: 10, height: 10, marginTop: 5, borderRadius: 5, backgroundColor: colors.kuvo[300] },
  warning: { backgroundColor: colors.yellow[300] },
  message: { flex: 1 },
}))
