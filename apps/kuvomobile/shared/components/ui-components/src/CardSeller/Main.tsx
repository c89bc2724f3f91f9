import { Avatar } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Distinction } from './Distinction'
import { featureItemData } from './features'

interface MainProps {
  logoImage: string
  storeName: string
  isTopSeller: boolean
  isVerified: boolean
  onNavigateToMerchant: () => void
}

export function Main({ logoImage, storeName, isTopSeller, isVerified, onNavigateToMerchant }: MainProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'card-seller' })
  const styles = useStyles()
  return (
    <>
      <View style={styles.merchant}>
        <Avatar size="lg" source={logoImage ? { uri: logoImage } : undefined} icon={IconName.Storefront} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text.Title testID="card-seller-main-store-name" numberOfLines={2} ellipsizeMode="tail">
              {storeName}
            </Text.Title>
            {isVerified && <Icon name={IconName.SealCheckFilled} size={20} color="interactive" intensity="700" />}
          </View>
          <Button.Secondary
            size="sm"
            testID="card-seller-main-see-store-button"
            onPress={onNavigateToMerchant}
            style={styles.button}
          >
            {t('see-store')}
          </Button.Secondary>
        </View>
      </View>
      {isTopSeller && (
        <View style={styles.top}>
          <Distinction
            testID="card-seller-main-is-top-button"
            modalTestID="card-seller-main-modal"
            style={styles.distinction}
          />
          <View style={styles.features}>
            {featureItemData.map(({ icon, first, second }) => (
              <View key={first} style={styles.feature}>
                <Avatar size="sm" icon={icon} style={styles.icon} />
                <Text.Legal align="center" intensity="strong">
                  {t(first)}
                </Text.Legal>
                <Text.Legal align="center" intensity="strong">
                  {t(second)}
                </Text.Legal>
              </View>
            ))}
          </View>
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  merchant: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  texts: { flex: 1, gap: theme.Spacing8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  button: { alignSelf: 'flex-start' },
  top: { marginTop: theme.Spacing16, gap: theme.Spacing16 },
  distinction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    gap: theme.Spacing8,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.info.weaker,
  },
  features: { flexDirection: 'row', gap: theme.Spacing4 },
  feature: { flex: 1, alignItems: 'center' },
  icon: { marginBottom: theme.Spacing8 },
}))
