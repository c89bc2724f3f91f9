import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** When it arrives, in the seller's words. */
export function DeliveryBanner({ shippingInformation }: { shippingInformation: string }) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Icon name="truck" size={24} />
      <View style={styles.texts}>
        <Text.Title variant="body">{shippingInformation}</Text.Title>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.Spacing16 },
  texts: { flexShrink: 1 },
}))
