import { formatCurrency } from '@kuvo/currency-util-format'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Over a merchant's web page: what the person can still spend, in pesos. */
export function BrowserHeader({ remainingBalance }: { remainingBalance: number }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'browser-header' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Typography variant="BodySmDefault" color="ColorTextPrimaryDefault">
        {t('title')}
      </Typography>
      <Typography variant="BodySmStrong" color="ColorTextBaseStrong">
        {formatCurrency(remainingBalance)}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.Spacing8 },
}))
