/*
 * Shows a two-column recycling list of 500 made-up products inside a window of fixed height. The
 * data is built once when the module loads, so the list gets the same array on every render. Each
 * row is drawn from its product alone, except for the favourite mark, which keeps its own state
 * per card.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ChipFilters, ChipFilterVariant, FavoriteButton, ProductCardV2 } from '@kuvo/ui-components'
import { Installation } from '@kuvo/util-environment'
import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Section } from '../Section'

/**
 * Sandbox picture names, reused in turn: index 6 gives watch, index 7 starts again at headphones,
 * and index 499 lands on bicycle.
 */
const pictures = ['headphones', 'armchair', 'bicycle', 'oven', 'guitar', 'lamp', 'watch']

/**
 * Prices climb by 1,100 per item, so neighbours differ visibly: index 0 costs 38,300 and index 499
 * costs 38,300 + 499 × 1,100 = 587,200. Ids count from 0, names from 1.
 */
const products = Array.from({ length: 500 }, (_, index) => ({
  id: String(index),
  name: `Producto ${index + 1}`,
  price: formatCurrency(38_300 + index * 1_100),
  picture: { uri: `${Installation.SANDBOX_URL}/pictures/product/${pictures[index % pictures.length]}.svg` },
}))

/** Here one feels whether the cards keep up with the finger. */
export function LongList() {
  return (
    <Section title="500 productos">
      <View style={styles.window}>
        <FlashList
          data={products}
          numColumns={2}
          contentContainerStyle={styles.rows}
          renderItem={({ item }) => <Product {...item} />}
        />
      </View>
    </Section>
  )
}

/**
 * FlashList reuses a card for another product while scrolling, and React state would travel with
 * it. Keying Marks by id remounts it when the product changes, so one product's heart never shows
 * on another; the price is that a mark is forgotten once its card is reused.
 */
function Product({ id, name, price, picture }: (typeof products)[number]) {
  return (
    <ProductCardV2.Root style={styles.card}>
      <ProductCardV2.Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <ProductCardV2.Name numberOfLines={1}>{name}</ProductCardV2.Name>
        <ProductCardV2.Price>{price}</ProductCardV2.Price>
        <ProductCardV2.PriceTag>12 cuotas</ProductCardV2.PriceTag>
        <Marks key={id} />
      </View>
    </ProductCardV2.Root>
  )
}

/**
 * The heart alone flips the state; the chip has no handler and merely mirrors it.
 */
function Marks() {
  const [isOn, setIsOn] = useState(false)
  return (
    <View style={styles.marks}>
      <ChipFilters variant={ChipFilterVariant.BREADCRUMB} label="Hogar" isActive={isOn} />
      <FavoriteButton isChecked={isOn} onPress={() => setIsOn(!isOn)} />
    </View>
  )
}

/**
 * The side measures cancel out: −24 on the window, 18 on the rows and 6 on the card make 0, so
 * cards line up with the surrounding content. Change one and the others must follow. The list also
 * needs the window's fixed height to know how many rows to draw.
 */
const styles = StyleSheet.create({
  // Up to the screen's edges, so that nothing cuts the cards' shadows.
  window: { height: 640, marginHorizontal: -24 },
  rows: { paddingHorizontal: 18 },
  card: { margin: 6 },
  picture: { height: 142 },
  texts: { padding: 8, gap: 8 },
  marks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
