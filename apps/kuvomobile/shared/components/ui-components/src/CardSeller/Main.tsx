import { Image } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'
import { featureItemData } from './features'
import { Laurels } from './Laurels'
import { ModalSellerTop } from './ModalSellerTop'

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
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <View style={styles.merchant}>
        <Image source={logoImage ? { uri: logoImage } : null} style={styles.logo} />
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
          <Touchable testID="card-seller-main-is-top-button" onPress={() => setIsOpen(true)} style={styles.distinction}>
            <Laurels color="info" />
            <Icon name="info" size={16} />
          </Touchable>
          <View style={styles.features}>
            {featureItemData.map(({ icon, first, second }) => (
              <View key={first} style={styles.feature}>
                <View style={styles.iconBox}>
                  <Icon name={icon} size={20} intensity="strong" />
                </View>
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
      <ModalSellerTop testID="card-seller-main-modal" isVisible={isOpen} onPress={() => setIsOpen(false)} />
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  merchant: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing[12] },
  logo: {
    width: theme.size[64],
    height: theme.size[64],
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round.full,
  },
  texts: { flex: 1, gap: theme.spacing[8] },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing[4] },
  button: { alignSelf: 'flex-start' },
  top: { marginTop: theme.spacing[16], gap: theme.spacing[16] },
  distinction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    gap: theme.spacing[8],
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.info.weaker,
  },
  features: { flexDirection: 'row' },
  feature: { flex: 1, alignItems: 'center' },
  iconBox: {
    width: theme.size[40],
    height: theme.size[40],
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: theme.spacing[8],
    borderRadius: theme.border.radius.round.full,
    backgroundColor: theme.color.background.neutral.strong,
  },
}))
