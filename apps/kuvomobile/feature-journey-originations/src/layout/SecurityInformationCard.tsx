/*
 * Shows one translated security note under a shield icon, in a bordered card. It takes no props,
 * so its wording changes only through the translations.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function SecurityInformationCard() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'security-information-card' })
  return (
    <View style={useStyles().card}>
      <Icon name={IconName.ShieldCheck} size={24} color="neutral" />
      <Text.Body variant="large">{t('information')}</Text.Body>
    </View>
  )
}

/**
 * Colours and radii are taken out of the theme by name; the spacings stay in the rest.
 */
const useStyles = makeStyles(({ color, uiKit: { borderRadius }, ...theme }) => ({
  card: {
    gap: theme.Spacing8,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: color.stroke.neutral.weak,
    backgroundColor: color.background.neutral.weakest,
  },
}))
