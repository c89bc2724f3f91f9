/*
 * Shows a card with a picture, a title and a description that opens the lending benefits screen.
 * It decides by the role from the auth state alone, so its parent can place it without a
 * condition. The picture is shared with the educational pages through PAGE_DETAILS.
 */
import { UserRole, useAuth } from '@kuvo/shared-state'
import { Card } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Image, View } from 'react-native'
import { PAGE_DETAILS } from '../education/PAGE_DETAILS'

/** The way to a client's goals and prizes. Nobody else has any. */
export function MyBenefits() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main.benefits' })
  const { role } = useAuth()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // Kept below the hooks, because the role can change while the component is mounted and the hooks
  // must still run in the same number.
  if (role !== UserRole.CLIENT_USER) return null
  return (
    <Card
      onPress={() => navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_PROFILE)}
      style={styles.card}
    >
      <Image source={PAGE_DETAILS.BENEFITS.picture} style={styles.picture} />
      <View style={styles.words}>
        <Text.Title>{t('title')}</Text.Title>
        <Text.Body>{t('description')}</Text.Body>
      </View>
      <Icon name="right" size={20} intensity="strong" />
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  picture: { width: 48, height: 48 },
  words: { flex: 1, gap: theme.Spacing4 },
}))
