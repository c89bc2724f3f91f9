import { BaseCard } from '@kuvo/ui-components'
import { type AvatarSize, Tag, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { MerchantAvatar } from './MerchantAvatar'
import { useMerchantInfo } from './useMerchantInfo'

interface PurchaseCardProps {
  merchantSlug: string
  priceWithoutDiscount: string
  price: string
  discountLabel: string
  avatarSize?: AvatarSize
}

/** From whom something is bought, and for how much. */
export function MerchantPurchaseCard({
  merchantSlug,
  priceWithoutDiscount,
  price,
  discountLabel,
  avatarSize = 'md',
}: PurchaseCardProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.merchant-purchase-card' })
  const merchant = useMerchantInfo(merchantSlug)
  const isDiscounted = price !== priceWithoutDiscount
  const name = merchant.isLoading ? t('loading-name') : merchant.name
  return (
    <BaseCard style={styles.card}>
      <MerchantAvatar {...merchant} size={avatarSize} />
      <View style={styles.texts}>
        {name && <Text.Body numberOfLines={1}>{name}</Text.Body>}
        <View style={styles.prices}>
          {isDiscounted && (
            <Text.Body intensity="400" style={styles.before}>
              {priceWithoutDiscount}
            </Text.Body>
          )}
          <Text.Title variant="body">{price}</Text.Title>
          {isDiscounted && discountLabel !== '' && <Tag type="success" label={discountLabel} />}
        </View>
      </View>
    </BaseCard>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing[2], padding: spacing[3] },
  texts: { flex: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing[1] },
  before: { textDecorationLine: 'line-through' },
})
