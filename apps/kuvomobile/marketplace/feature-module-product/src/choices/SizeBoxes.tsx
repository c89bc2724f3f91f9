import { useTheme } from '@kuvo/ui-theme'
import { useWindowDimensions, View } from 'react-native'
import type { Choice } from './choicesOf'
import { ItemSizeCheckbox } from './ItemSizeCheckbox'

/** How wide a box is, by the length of its text. */
export const ITEM_WIDTH_SIZE_MAP = { TEXT_SMALL: 64, TEXT_MEDIUM: 114, TEXT_LARGE: 176 } as const

const WIDEST = 144
const GAP = 8
const MARGINS = 48

function widthFor(texts: readonly string[]) {
  const longest = Math.max(0, ...texts.map((text) => text.length))
  if (longest > 14) return ITEM_WIDTH_SIZE_MAP.TEXT_LARGE
  return longest > 5 ? ITEM_WIDTH_SIZE_MAP.TEXT_MEDIUM : ITEM_WIDTH_SIZE_MAP.TEXT_SMALL
}

interface SizeBoxesProps {
  choice: Choice<unknown>
  onSelect: (value: string) => void
}

/** Boxes of one width, as many in a row as there is room for. */
export function SizeBoxes({ choice: { label, values, selected }, onSelect }: SizeBoxesProps) {
  const theme = useTheme()
  const room = Math.min(useWindowDimensions().width, 640) - MARGINS
  const least = Math.min(WIDEST, widthFor(values.map(({ value }) => value)))
  const inRow = Math.max(1, Math.floor((room + GAP) / (least + GAP)))
  const width = Math.min(WIDEST, Math.floor((room - GAP * (inRow - 1)) / inRow))
  return (
    <View
      role="radiogroup"
      aria-label={label}
      style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.Spacing8 }}
    >
      {values.map(({ value, isAvailable }) => (
        <ItemSizeCheckbox
          key={value}
          value={value}
          isAvailable={isAvailable}
          isSelected={value === selected}
          onPress={() => onSelect(value)}
          width={width}
        />
      ))}
    </View>
  )
}
