import { Image } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface UpsellProductCardProps {
  name: string
  description?: string
  /** Its address. */
  image: string
}

export function UpsellProductCard({ name, description, image }: UpsellProductCardProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.frame}>
        <Image source={image ? { uri: image } : null} style={styles.image} />
      </View>
      <View style={styles.texts}>
        <Text.Title numberOfLines={2}>{name}</Text.Title>
        {description ? <Text.Body numberOfLines={2}>{description}</Text.Body> : null}
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  frame: { borderWidth: 1, borderColor: colors.neutral[200], borderRadius: borderRadius.md, overflow: 'hidden' },
  image: { width: size[48], height: size[48] },
  texts: { flex: 1 },
}))
