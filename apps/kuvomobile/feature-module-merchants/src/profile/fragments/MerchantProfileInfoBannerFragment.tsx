import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MerchantInfoBannerImageUrl } from '../../assets/pictures'
import { isWebPage } from '../../web/useOpenWebStore'
import { useScreenContext } from '../ScreenContext'

/** For a merchant whose products aren't in the shop: where else one can buy them. */
export function MerchantProfileInfoBannerFragment() {
  const { t } = useTranslation('feature-module-merchants', {
    keyPrefix: 'merchant-profile-v3.info-banner-fragment.non-marketplace',
  })
  const styles = useStyles()
  const { merchantData, hasStores, handleOnlineStorePress } = useScreenContext()
  const hasOnlineStore = merchantData?.config?.zureZovaActive === true && isWebPage(merchantData.website)
  return (
    <View style={styles.card}>
      <View style={styles.details}>
        <Text.Title variant="group">{t('title')}</Text.Title>
        <Text.Body>
          {t(hasOnlineStore ? 'description' : hasStores ? 'description-in-person' : 'description-nowhere')}
        </Text.Body>
        {hasOnlineStore && (
          <View style={styles.button}>
            <Button.Secondary
              size="sm"
              testID="online-store-cta"
              iconLeft={<Icon name={IconName.SquareOut} size={16} color="interactive" />}
              onPress={handleOnlineStorePress}
            >
              {t('cta')}
            </Button.Secondary>
          </View>
        )}
      </View>
      <View style={styles.place}>
        <Image
          testID="info-banner-image"
          source={{ uri: MerchantInfoBannerImageUrl }}
          contentFit="cover"
          style={styles.picture}
        />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    marginHorizontal: theme.Spacing16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.color.background.info.weak,
  },
  details: { flex: 1, gap: theme.Spacing8, padding: theme.Spacing16 },
  button: { alignItems: 'flex-start', marginTop: theme.Spacing4 },
  place: { width: 122, overflow: 'hidden' },
  picture: { position: 'absolute', top: theme.Spacing16, left: 0, width: 182, height: 158 },
}))
