import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

/** Where one can buy from this merchant. */
export function MerchantProfileButtonsFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.fragment-buttons' })
  const styles = useStyles()
  const context = useScreenContext()
  return (
    <View style={styles.row}>
      {context.shouldShowAllProductsButton && (
        <Tile
          isActive
          testID="merchant-profile-button-stores"
          icon={IconName.Bag}
          label={t('stores')}
          onPress={context.redirectToBuyProducts}
        />
      )}
      {context.shouldShowWebsiteButton && (
        <Tile
          testID="merchant-profile-button-website"
          icon={IconName.SquareOut}
          label={t('website')}
          onPress={context.onPressGoToWebsite}
        />
      )}
      {context.shouldShowInPersonButton && (
        <Tile
          testID="merchant-profile-button-in-person"
          icon={IconName.Distance}
          label={t('in-person')}
          onPress={context.onPressBuyInPerson}
        />
      )}
    </View>
  )
}

interface TileProps {
  testID: string
  icon: string
  label: string
  isActive?: boolean
  onPress: () => void
}

function Tile({ testID, icon, label, isActive = false, onPress }: TileProps) {
  const styles = useStyles()
  return (
    <Touchable testID={testID} aria-label={label} onPress={onPress} style={[styles.tile, isActive && styles.active]}>
      <Icon name={icon} size={24} />
      <Text.Interactive intensity="900" align="center" numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text.Interactive>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.Spacing8 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing12,
    paddingHorizontal: theme.Spacing4,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
  active: { backgroundColor: theme.ColorBackgroundBaseStronger },
}))
