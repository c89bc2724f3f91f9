import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { Purchase, PurchasePackage } from '../types'
import { formatPackageItemMetadata, shortIdOf } from '../utilities'
import { PackageImageGrid } from './PackageImageGrid'
import { PurchaseCard } from './PurchaseCard'

interface CardProps extends ComponentProps<typeof PurchaseCard> {
  packageInfo?: PurchasePackage
}

/** Who gets the parcel, and where. */
export function PackageDeliveryCard({ packageInfo, ...rest }: CardProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'package-detail.optimal.delivery-info' })
  const { recipientName, address } = packageInfo?.deliveryDetails ?? {}
  return (
    <PurchaseCard {...rest}>
      <Typography variant="TitleMdStrong">{t('title')}</Typography>
      {recipientName ? (
        <Typography variant="BodyMdStrong" numberOfLines={2}>
          {recipientName}
        </Typography>
      ) : null}
      {address ? (
        <Typography variant="BodyMdDefault" color="ColorTextBaseWeak" numberOfLines={3}>
          {address}
        </Typography>
      ) : null}
    </PurchaseCard>
  )
}

/** What lies in the parcel. */
export function PackageItemsCard({ packageInfo, purchaseInfo, ...rest }: CardProps & { purchaseInfo?: Purchase }) {
  const styles = useStyles()
  const caption = { variant: 'CaptionSmDefault', color: 'ColorTextBaseWeak' } as const
  return (
    <PurchaseCard {...rest} style={[styles.items, rest.style]}>
      <View style={styles.captions}>
        <Typography {...caption} numberOfLines={1}>
          {purchaseInfo?.date}
        </Typography>
        <Typography {...caption} numberOfLines={1}>
          {shortIdOf({ applicationId: purchaseInfo?.applicationId ?? null })}
        </Typography>
      </View>
      {packageInfo?.products?.items?.map(({ productId, name, image, productVariations }) => (
        <View key={productId} style={styles.item}>
          <PackageImageGrid images={[image ?? '']} />
          <View style={styles.words}>
            <Typography variant="TitleMdDefault" numberOfLines={2}>
              {name}
            </Typography>
            <Typography {...caption} numberOfLines={2}>
              {formatPackageItemMetadata({ metadata: productVariations?.variations })}
            </Typography>
          </View>
        </View>
      ))}
    </PurchaseCard>
  )
}

const useStyles = makeStyles((theme) => ({
  items: { gap: theme.Spacing12 },
  captions: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  item: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  words: { flex: 1 },
}))
