import { Avatar, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** This seller's next payments leave without asking. */
export function RecurrentMerchantSavedCard() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.pse-payment-feedback.recurrent-merchant-saved',
  })
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Avatar.Icon size="xs" color="success" icon={<Icon name={IconName.Success} size={16} color="success" />} />
      <View style={styles.words}>
        <Text.Title variant="body" intensity="strong">
          {t('title')}
        </Text.Title>
        <Text.Body>{t('description')}</Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  card: {
    flexDirection: 'row',
    gap: spacing[3],
    padding: spacing[4],
    borderWidth: 1,
    borderColor: colors.green[200],
    borderRadius: borderRadius.md,
    backgroundColor: colors.green[50],
  },
  words: { flex: 1 },
}))
