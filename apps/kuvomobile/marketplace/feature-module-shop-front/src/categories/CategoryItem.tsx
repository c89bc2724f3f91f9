import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { TilePicture } from './TilePicture'

interface CategoryItemProps extends Omit<TouchableProps, 'children' | 'style' | 'activeOpacity'> {
  iconUrl?: string
  label: string
}

export function CategoryItem({ iconUrl, label, ...rest }: CategoryItemProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} activeOpacity={0.7} style={styles.tile}>
      <View style={styles.box}>
        <TilePicture address={iconUrl} />
      </View>
      <Text.Interactive align="center" numberOfLines={2} style={styles.label}>
        {label}
      </Text.Interactive>
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  tile: { width: 70, alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8 },
  box: {
    width: size[56],
    height: size[56],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
    overflow: 'hidden',
  },
  // Its longest words reach into the gap beside the tile. A browser would keep them within.
  label: { width: 90, maxWidth: 90 },
}))
