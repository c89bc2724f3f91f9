import { Touchable } from '@kuvo/ui-components'
import { Image } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export interface Colour {
  /** Its value, which tells it from the others. */
  name: string
  /** What it is a value of: "Color". */
  label: string
  /** A picture of the product in it. */
  image: string
}

interface SwatchesProps {
  colors: readonly Colour[]
  selectedColor?: string
  onSelectColor: (name: string) => void
}

export function Swatches({ colors, selectedColor, onSelectColor }: SwatchesProps) {
  const styles = useStyles()
  return (
    <View role="radiogroup" aria-label={colors[0]?.label} style={styles.row}>
      {colors.map(({ name, image }) => (
        <Touchable
          key={name}
          role="radio"
          aria-label={name}
          aria-checked={name === selectedColor}
          activeOpacity={0.5}
          onPress={() => onSelectColor(name)}
        >
          <Image
            source={image ? { uri: image } : null}
            style={[styles.swatch, name === selectedColor && styles.selected]}
          />
        </Touchable>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing12 },
  swatch: {
    width: 64,
    height: 64,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.uiKit.colors.kuvo[50],
  },
  selected: { borderWidth: 2, borderColor: theme.ColorBorderPrimaryDefault },
}))
