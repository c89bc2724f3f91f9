import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { lastNewsOf, picturesOf } from '../parcel'
import type { PurchasePackage } from '../types'
import { dayTextOf } from '../utilities'
import { PackageImageGrid } from './PackageImageGrid'
import { TagShipping } from './TagShipping'

/** One shipment at a glance: what it is, where it stands, and when it comes. */
export function PurchaseShipmentCard({ item }: { item: PurchasePackage }) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.shipment' })
  const styles = useStyles()
  const [first, ...others] = item.products?.items ?? []
  const status = item.deliveryDetails?.deliveryStatus
  const date = dayTextOf(item)
  return (
    <View style={styles.row}>
      <PackageImageGrid images={picturesOf(item)} />
      <View style={styles.words}>
        <Text.Title variant="group" numberOfLines={2}>
          {others.length > 0 ? t('more', { name: first?.name, count: others.length }) : first?.name}
        </Text.Title>
        {lastNewsOf(item) ? <TagShipping useSemanticStyle status={status} content={lastNewsOf(item)} /> : null}
        {date ? <Text.Legal>{date}</Text.Legal> : null}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  words: { flex: 1, gap: theme.Spacing4 },
}))
