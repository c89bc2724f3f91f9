import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Greets whoever has no credit line yet, where their payments will stand. */
export function PaymentsPlaceholderScreen() {
  const { t } = useTranslation('feature-module-lending')
  const styles = useStyles()
  return (
    <View style={styles.column}>
      <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong" style={styles.centred}>
        {t('payments-placeholder.title')}
      </Typography>
      <View style={styles.spacer} />
      <Typography variant="BodyMdDefault" color="ColorTextBaseDefault" style={styles.centred}>
        {t('payments-placeholder.description')}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { flex: 1, alignItems: 'center', marginTop: theme.Spacing40, padding: theme.Spacing16 },
  spacer: { height: theme.Size8 },
  centred: { textAlign: 'center' },
}))
