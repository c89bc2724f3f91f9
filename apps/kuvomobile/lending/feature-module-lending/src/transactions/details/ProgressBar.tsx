import { ProgressBar as Bar, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { UnpaidPrincipalInfoIcon } from './infoIcons'

interface ProgressBarProps {
  principalPaid?: string
  /** In percent, as the server sees it. */
  progress?: number
  unpaidPrincipal: string
  showInfoIcon?: boolean
}

/** What is paid of the purchase, and what is missing. */
export function ProgressBar({ principalPaid, progress, unpaidPrincipal, showInfoIcon = true }: ProgressBarProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpl.progress' })
  const styles = useStyles()
  return (
    <View style={styles.block}>
      <Bar size="sm" percentage={progress ?? 0} />
      <View style={styles.columns}>
        <View>
          <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
            {t('principal-paid')}
          </Typography>
          <Typography variant="HeadlineSmDefault" color="ColorTextBaseStrong">
            {principalPaid}
          </Typography>
        </View>
        <View style={styles.right}>
          <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
            {t('unpaid-principal', { context: showInfoIcon ? undefined : 'paid' })}
          </Typography>
          <View style={styles.value}>
            <Typography variant="HeadlineSmDefault" color="ColorTextBaseStrong">
              {unpaidPrincipal}
            </Typography>
            {showInfoIcon && <UnpaidPrincipalInfoIcon />}
          </View>
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { gap: theme.Spacing12 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  right: { alignItems: 'flex-end' },
  value: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
