import { useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { type ClientRecommendation, useRecommendationsAmpliEvents } from '@kuvo/shared-hooks'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Image } from 'expo-image'
import { View } from 'react-native'
import type { Store } from '../vocabulary'

interface StoreCardProps {
  /** The logo's address; empty when the store has none. */
  image: string
  item: Store
  /** Its place in the row, from 0. */
  index: number
  itemCarousel: Pick<ClientRecommendation, 'title' | 'category' | 'collectionPosition'>
  /** On a ground of its own. */
  textColor?: string
}

/** A store by its logo and name; it opens the store's own page. */
export function StoreCard({ image, item: store, index, itemCarousel, textColor }: StoreCardProps) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { fromStore } = useShoppingIntent()
  const { AMPLI_SELECT_SELLER } = useRecommendationsAmpliEvents()
  const [hasFailed, reportFailure] = usePictureFailure(image)

  function open() {
    AMPLI_SELECT_SELLER({ store, index, componentTemplate: itemCarousel })
    fromStore.data({ allySlug: store.slug, component: 'StoreCard' }).generate()
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, {
      merchantSlug: store.slug,
      storeName: store.name,
      ampliParams: { shouldNotFireEvent: true },
    })
  }

  return (
    <Touchable onPress={open} style={styles.tile}>
      <View style={styles.logo}>
        {image && !hasFailed ? (
          <Image source={image} recyclingKey={image} contentFit="cover" onError={reportFailure} style={styles.fill} />
        ) : (
          <View style={[styles.fill, styles.fallback]}>
            <Icon name="storefront" size={32} />
          </View>
        )}
      </View>
      <Text.Legal
        align="center"
        intensity="strong"
        numberOfLines={2}
        style={textColor ? { color: textColor } : undefined}
      >
        {store.name}
      </Text.Legal>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  tile: { width: theme.Size80, gap: theme.Spacing8 },
  logo: {
    width: theme.Size80,
    height: theme.Size80,
    borderRadius: theme.BorderRadiusRound12,
    borderWidth: 1,
    borderColor: `${theme.color.background.neutral.stronger}80`,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
  fallback: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.color.background.neutral.weak },
}))
