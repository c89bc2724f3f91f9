import { Text } from '@kuvo/ui-kit'
import { makeStyles, uiKitTheme } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { getShipmentStatusChipColors, getShippingStatusColor } from '../utilities'

interface TagShippingProps {
  status?: string | null
  content?: string | null
  /** Soft, with a border; otherwise filled. */
  useSemanticStyle?: boolean
}

/** Where a parcel stands, in the colour that it has everywhere. */
export function TagShipping({ status, content, useSemanticStyle = false }: TagShippingProps) {
  const styles = useStyles()
  const { bgColor, borderColor, textColor } = getShipmentStatusChipColors(status)
  const fill = useSemanticStyle
    ? { backgroundColor: bgColor, borderWidth: 1, borderColor }
    : { backgroundColor: getShippingStatusColor(status) }
  return (
    <View style={[styles.tag, fill]}>
      <Text.Title
        variant="caption"
        {...(useSemanticStyle ? {} : { color: 'contrast', intensity: 'strong' })}
        style={[styles.text, useSemanticStyle && { color: textColor }]}
      >
        {content}
      </Text.Title>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  tag: { alignSelf: 'flex-start', paddingHorizontal: theme.Spacing8, paddingVertical: 2, borderRadius: theme.Spacing8 },
  text: { fontWeight: uiKitTheme.fontSize.titleBody.fontWeight },
}))
