import { useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { useVisitShop } from '@kuvo/shared-hooks'
import { Icon, SilentIcons } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, PurchasesRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps } from 'react'
import { Pressable, View } from 'react-native'
import { usePurchasesAmpliEvents } from '../events'
import type { Purchase, PurchasePackage } from '../types'
import { PackageImageGrid } from './PackageImageGrid'
import { PurchasePackageStatus } from './packageStatus'

const { FEATURE_MODULE_PURCHASES_PACKAGE_DETAILS } = PurchasesRoutesNavigator

interface ItemProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  images?: string[] | null
  purchaseInfo: Purchase
}

/** A whole purchase; a press leads to its merchant, unless they only have a counter. */
function Default({ images, purchaseInfo, ...rest }: ItemProps) {
  const styles = useStyles()
  const { fromStore } = useShoppingIntent()
  const visitShop = useVisitShop()
  const slug = purchaseInfo.ally?.slug
  const hasPage = slug && !slug.endsWith('-online')
  function open() {
    if (!slug) return
    fromStore.data({ allySlug: slug, component: 'Purchases' }).generate()
    if (!hasPage) return
    visitShop(FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, { merchantSlug: slug })
  }
  return (
    <Pressable role={hasPage ? 'button' : undefined} disabled={!slug} {...rest} onPress={open} style={styles.row}>
      <PackageImageGrid images={images} />
      <PurchasePackageStatus.Default purchaseInfo={purchaseInfo} />
    </Pressable>
  )
}

/** One parcel of a purchase; a press leads to its own page. */
function Marketplace({ images, packageInfo, purchaseInfo, ...rest }: ItemProps & { packageInfo: PurchasePackage }) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { fromProduct } = useShoppingIntent()
  const { AMPLI_SELECT_PURCHASE_DETAIL } = usePurchasesAmpliEvents()
  function open() {
    const { ally, items } = packageInfo.products ?? {}
    const sellerIds = ally?.slug ? [ally.slug] : []
    fromProduct.data({ component: 'PurchasePackageItem', sellerIds, productId: items?.[0]?.productId ?? '' }).generate()
    navigation.navigate(FEATURE_MODULE_PURCHASES_PACKAGE_DETAILS, {
      packageInfo,
      purchaseInfo,
      ampliParams: { shouldNotFireEvent: true },
    })
    AMPLI_SELECT_PURCHASE_DETAIL({ purchaseInfo })
  }
  return (
    <Pressable role="button" {...rest} onPress={open} style={styles.row}>
      {({ pressed }) => (
        <SilentIcons value>
          <PackageImageGrid images={images} />
          <View style={styles.rest}>
            <PurchasePackageStatus.Marketplace packageInfo={packageInfo} purchaseInfo={purchaseInfo} />
            <ButtonNavigation isPressed={pressed} />
          </View>
        </SilentIcons>
      )}
    </Pressable>
  )
}

/** Only shows that the row leads somewhere: a button within a button would be none to a screen reader. */
function ButtonNavigation({ isPressed }: { isPressed: boolean }) {
  const styles = useStyles()
  return (
    <View style={[styles.chevron, isPressed && styles.pressed]}>
      <Icon name="right" size={20} color="interactive" />
    </View>
  )
}

export const PurchasePackageItem = { Default, Marketplace }

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rest: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing8 },
  chevron: {
    width: theme.Size32,
    height: theme.Size32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundPrimaryWeaker,
  },
  pressed: { backgroundColor: theme.ColorBackgroundPrimaryWeak },
}))
