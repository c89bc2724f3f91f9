/*
 * Puts the merchant's name in a title, writes a line for each open way of buying and adds the
 * payment options below. Everything comes from the screen context, so the fragment takes no props
 * and asks for no data itself.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { StoreOptions } from '../../components/StoreOptions'
import { useScreenContext } from '../ScreenContext'

/** How to buy here: only the ways that there are. */
export function MerchantProfileInformationFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.information' })
  const styles = useStyles()
  const { merchant, storeData, ...context } = useScreenContext()
  // The filter drops only `false`, so the flags have to be real booleans. With just the website
  // flag set, one line is left and `nowhere` stays away.
  const ways = [
    context.shouldShowAllProductsButton && t('products'),
    context.shouldShowWebsiteButton && t('website'),
    context.shouldShowInPersonButton && t('in-person'),
  ].filter((way) => way !== false)
  return (
    <View style={styles.block}>
      <Text.Title variant="section">{t('title', { name: merchant.name })}</Text.Title>
      {ways.map((way) => (
        <Text.Body key={way} variant="large">
          {way}
        </Text.Body>
      ))}
      {ways.length === 0 && <Text.Body variant="large">{t('nowhere')}</Text.Body>}
      {storeData?.config && <StoreOptions config={storeData.config} />}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ block: { gap: theme.Spacing16 } }))
