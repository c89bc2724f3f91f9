import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { type DiscountDetails, useDiscountDetails } from './discounts'

/** A further discount, with its reason and its last day. */
export function DiscountDetailsContainer({ discountDetails }: { discountDetails?: DiscountDetails | null }) {
  const styles = useStyles()
  const { formattedDiscountTitle, formattedDiscountDescription, formattedDiscountAmountWithSign } = useDiscountDetails({
    discountDetails,
  })
  if (!formattedDiscountTitle || !formattedDiscountDescription || !formattedDiscountAmountWithSign) return null
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text.Body>{formattedDiscountTitle}</Text.Body>
        <Text.Legal>{formattedDiscountDescription}</Text.Legal>
      </View>
      <Text.Title variant="group" color="success">
        {formattedDiscountAmountWithSign}
      </Text.Title>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  texts: { flex: 1, gap: theme.Spacing4, paddingRight: theme.Spacing16 },
}))
