import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

/** The stores, the link to share, and the heart. */
export function MerchantProfileQuickActionsFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-profile-v3.quick-actions-fragment' })
  const styles = useStyles()
  const { merchant, merchantData, hasStores, ...context } = useScreenContext()
  const isFavorite = merchantData?.isFavorite === true
  return (
    <View style={styles.row}>
      {hasStores && (
        <Touchable aria-label={t('stores')} onPress={context.handleStoresPress} style={styles.button}>
          <TouchArea />
          <Icon name={IconName.Distance} size={20} />
        </Touchable>
      )}
      <Touchable aria-label={t('share')} onPress={context.handleSharePress} style={styles.button}>
        <TouchArea />
        <Icon name={IconName.ShareNetwork} size={20} />
      </Touchable>
      <Touchable
        aria-label={t(isFavorite ? 'remove-favorite' : 'add-favorite', { name: merchant.name })}
        aria-selected={isFavorite}
        onPress={context.handleFavoritePress}
        style={styles.button}
      >
        <TouchArea />
        <Icon name={isFavorite ? 'heart-filled' : 'heart'} size={20} color={isFavorite ? 'interactive' : 'neutral'} />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  // As far apart as fingers need it.
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: theme.Spacing24, paddingHorizontal: theme.Spacing12 },
  button: { width: 20, height: 20 },
}))
