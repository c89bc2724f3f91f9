/*
 * Draws one product as a row with an icon and a label, which the caller has to pass already
 * translated.
 */
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ProductItemProps {
  icon: IconName
  label: string
}

export function ProductItem({ icon, label }: ProductItemProps) {
  return (
    <View style={useStyles().row}>
      <Icon name={icon} intensity="strong" />
      <Text.Body variant="large" intensity="strong">
        {label}
      </Text.Body>
    </View>
  )
}

/**
 * A minimum height, not a fixed one, lets the row grow with larger text.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, minHeight: 32 },
}))
