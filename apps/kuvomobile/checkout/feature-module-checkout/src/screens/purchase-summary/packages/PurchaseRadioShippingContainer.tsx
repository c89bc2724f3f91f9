import { RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { CartPackage, ShippingOption } from '../../../data/types'
import { usePurchaseRadioShippingContainer } from './usePurchaseRadioShippingContainer'

interface PurchaseRadioShippingContainerProps {
  data: ShippingOption[]
  packageId: CartPackage['id']
}

/** When and for how much a package can come. */
export function PurchaseRadioShippingContainer({ data, packageId }: PurchaseRadioShippingContainerProps) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.purchases-summary.optimal.shipping-section',
  })
  const styles = useStyles()
  const { selectedValue, handleOnValueChange } = usePurchaseRadioShippingContainer({ data, packageId })
  if (data.length === 0) return <Text.Body style={styles.none}>{t('no-options')}</Text.Body>
  return (
    <View role="radiogroup" aria-label={t('options')} style={styles.group}>
      {data.map((option) => (
        <PurchaseRadioShippingOption
          key={option.id}
          data={option}
          checked={option.id === selectedValue}
          onValueChange={(value) => void handleOnValueChange(value)}
        />
      ))}
    </View>
  )
}

interface PurchaseRadioShippingOptionProps {
  data: ShippingOption
  checked: boolean
  onValueChange: (value: string) => void
}

export function PurchaseRadioShippingOption({ data, checked, onValueChange }: PurchaseRadioShippingOptionProps) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.purchases-summary.optimal.shipping-section',
  })
  const styles = useStyles()
  const { id, selected, formattedShippingEstimationDate: date, costs } = data
  const isFree = !costs?.price
  const price = isFree ? t('free-shipping') : (costs.formattedPriceAmount ?? '')
  return (
    <RadioButton
      value={id ?? ''}
      checked={checked}
      onValueChange={onValueChange}
      accessibilityLabel={`${date}, ${price}`}
      style={styles.option}
    >
      <View style={styles.texts}>
        <Text.Body intensity={selected ? 'strong' : 'default'} style={[styles.date, selected && styles.strong]}>
          {date}
        </Text.Body>
        <Text.Body
          color={isFree ? 'success' : 'neutral'}
          intensity={selected && !isFree ? 'strong' : 'default'}
          style={selected && !isFree && styles.strong}
        >
          {price}
        </Text.Body>
      </View>
    </RadioButton>
  )
}

const useStyles = makeStyles((theme) => ({
  group: { paddingVertical: theme.Spacing8 },
  option: { minHeight: 48, paddingHorizontal: theme.Spacing16, gap: theme.Spacing12 },
  texts: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing12 },
  date: { flexShrink: 1 },
  strong: { fontWeight: theme.uiKit.fontWeight.semiBold },
  none: { padding: theme.Spacing16 },
}))
