import { useClientToggle } from '@kuvo/shared-hooks'
import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { MorvaLight } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { lastNewsOf } from '../parcel'
import { DeliveryStatus, OrderStatus, type Purchase, type PurchasePackage } from '../types'
import { dayTextOf } from '../utilities'

export const PackageStatusComponents = {
  Title: (props: TypographyProps) => (
    <Typography variant="TitleLgDefault" color="ColorTextBaseStrong" numberOfLines={2} {...props} />
  ),
  Description: (props: TypographyProps) => (
    <Typography variant="BodySmDefault" color="ColorTextBaseDefault" numberOfLines={3} {...props} />
  ),
  Secondary: (props: TypographyProps) => (
    <Typography variant="BodySmDefault" color="ColorTextBaseWeak" numberOfLines={2} {...props} />
  ),
  Link: (props: TypographyProps) => (
    <Typography variant="ActionSmUnderlined" color="ColorTextPrimaryDefault" {...props} />
  ),
}
const { Title, Description, Secondary } = PackageStatusComponents

interface LineProps {
  packageInfo?: PurchasePackage
  purchaseInfo?: Purchase
}

type Line = 'canceled' | 'partial-canceled' | 'default' | 'confirmed' | 'delivered' | 'invoiced' | 'shipped'

/** One sentence of how it stands, under the seller's name, and the day that goes with it. */
function StatusLine({ packageInfo, purchaseInfo, line }: LineProps & { line: Line }) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.optimal.status' })
  const date = packageInfo && dayTextOf(packageInfo)
  return (
    <View style={{ flex: 1 }}>
      <Title>{packageInfo?.products?.ally?.name ?? purchaseInfo?.ally?.name}</Title>
      <Description>{t(line)}</Description>
      {date ? <Secondary>{date}</Secondary> : null}
    </View>
  )
}

interface OrderStandardProps extends LineProps, ComponentProps<typeof View> {
  deliveryDescription?: string | null
  lastDisplayName?: string | null
}

/** What the server says of it, in its own words. */
export function OrderStandard({
  packageInfo,
  purchaseInfo,
  deliveryDescription,
  lastDisplayName,
  style,
  ...rest
}: OrderStandardProps) {
  return (
    <View {...rest} style={[{ flex: 1 }, style]}>
      <Title>{packageInfo?.products?.ally?.name}</Title>
      {lastDisplayName ? <Description>{lastDisplayName}</Description> : null}
      {deliveryDescription ? (
        <Typography theme={MorvaLight} variant="BodySmDefault" color="ColorTextBaseDefault" numberOfLines={2}>
          {deliveryDescription}
        </Typography>
      ) : null}
    </View>
  )
}

const purchaseLines = new Map<string, Line>([
  [OrderStatus.TOTAL, 'canceled'],
  [OrderStatus.PARTIAL, 'partial-canceled'],
])
const packageLines = new Map<string, Line>([
  [DeliveryStatus.CANCELED, 'canceled'],
  [DeliveryStatus.CONFIRMED, 'confirmed'],
  [DeliveryStatus.DELIVERED, 'delivered'],
  [DeliveryStatus.INVOICED, 'invoiced'],
  [DeliveryStatus.SHIPPED, 'shipped'],
])

export const PurchasePackageStatus = {
  Default: ({ purchaseInfo }: Pick<LineProps, 'purchaseInfo'>) => (
    <StatusLine purchaseInfo={purchaseInfo} line={purchaseLines.get(purchaseInfo?.status ?? '') ?? 'default'} />
  ),

  Marketplace({ packageInfo, purchaseInfo }: LineProps) {
    const tellsArrival = useClientToggle('ENABLE_PURCHASE_ETA')
    const hasNewTracking = useClientToggle('ENABLE_NEW_ORDER_TRACKING')
    const { deliveryStatus, deliveryDescription } = packageInfo?.deliveryDetails ?? {}
    const props = { packageInfo, purchaseInfo }
    if (!tellsArrival || !hasNewTracking) {
      return <StatusLine {...props} line={packageLines.get(deliveryStatus ?? '') ?? 'default'} />
    }
    const lastDisplayName = packageInfo && lastNewsOf(packageInfo)
    return <OrderStandard {...props} deliveryDescription={deliveryDescription} lastDisplayName={lastDisplayName} />
  },
}
