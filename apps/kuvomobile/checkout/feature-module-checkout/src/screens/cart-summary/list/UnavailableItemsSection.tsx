import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { getUnavailableSellerGroups } from '../../../cart/availability'
import type { SellerGroup } from '../../../data/types'
import { useCartSummaryDeleteFlowContext } from '../delete-flow/CartSummaryDeleteFlowProvider'
import { CartListItemNew } from './CartListItemNew'

interface UnavailableItemsSectionProps {
  data?: SellerGroup[]
  isDeleteFlowEnabled: boolean
  showTitle?: boolean
}

const nothing = () => undefined

/** What can't be bought, apart from the rest, to be taken out. */
export function UnavailableItemsSection({ data, isDeleteFlowEnabled, showTitle = true }: UnavailableItemsSectionProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.unavailable-items-section' })
  const styles = useStyles()
  const deleteFlow = useCartSummaryDeleteFlowContext()
  const groups = getUnavailableSellerGroups(data)
  if (groups.length === 0) return null
  return (
    <View testID="test-unavailable-section" style={styles.section}>
      {showTitle && (
        <Text.Title variant="subsection" intensity="600" role="heading" testID="test-unavailable-section-title">
          {t('title')}
        </Text.Title>
      )}
      {groups.map(({ seller, items }) => (
        <CartListItemNew
          key={seller.id}
          items={items}
          sellerName={seller.name ?? ''}
          unavailableMode
          onPressItem={nothing}
          onPressSeller={nothing}
          onRequestDelete={isDeleteFlowEnabled ? deleteFlow?.requestDelete : undefined}
        />
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ section: { gap: theme.Spacing16 } }))
