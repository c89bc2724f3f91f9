/*
 * Lays out the shopping components in six sections: search, filters, products, photos, sellers and
 * free shipping. The outer component holds no state; sections that react to a press keep their
 * own, so a change redraws just that section. Pictures come from the sandbox server through one
 * address builder, and styles come from a themed hook that the sections needing them call. Presses
 * that lead nowhere share one empty handler.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import {
  CardSeller,
  CartButton,
  ChipFilters,
  ChipFilterVariant,
  DefaultState,
  FavoriteButton,
  FreeShippingCard,
  LoadingState,
  ProductCardV2,
  ProductImageZoomModal,
  SearchBarCTA,
  SuccessState,
  ZoomableImage,
} from '@kuvo/ui-components'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Stands in where a component should be pressable but the page has nowhere to go.
 */
const nothing = () => {}
/**
 * Takes a bare file name without its extension. It can be handed straight to map, as Pictures
 * does, because it ignores the index that map passes second.
 */
const picture = (name: string) => `${Installation.SANDBOX_URL}/pictures/product/${name}.svg`
/**
 * Worked out once at load, so the sandbox address must be ready before this module is imported.
 */
const logo = `${Installation.SANDBOX_URL}/pictures/logo/storefront.svg`

/**
 * The sections share nothing, so they can be reordered or removed one by one.
 */
export function Marketplace() {
  return (
    <>
      <SearchBars />
      <Chips />
      <Products />
      <Pictures />
      <Sellers />
      <FreeShipping />
    </>
  )
}

/**
 * Shows the search bar in its default form, with chips, and in its transparent form, where the
 * coloured box behind it makes it readable.
 */
function SearchBars() {
  const styles = useStyles()
  // The four cart quantities step through none, one, two and three digits (0, 1, 12, 120), the
  // widths at which a badge is likeliest to change shape.
  return (
    <Section title="Buscar">
      <View style={styles.bar}>
        <SearchBarCTA.Default placeholder="¿Qué necesitas hoy?" onPress={nothing} />
        <CartButton itemQuantity={2} />
      </View>
      <SearchBarCTA.WithChips
        placeholder="Busca neveras, celulares, ropa, juguetes y mucho más"
        chips={['Neveras', 'Audífonos inalámbricos', 'Tenis', 'Bicicletas']}
        onPress={nothing}
      />
      <View style={styles.brand}>
        <SearchBarCTA.Transparent placeholderPrefix="Buscar en" placeholderMain="Casa Guadua" onPress={nothing} />
        <SearchBarCTA.Transparent
          placeholderPrefix="Buscar en"
          placeholderMain="Almacenes La Vereda del Café"
          placeholderMainShouldBeBold
          withCartIcon
          onPress={nothing}
        />
      </View>
      <Row style={styles.apart}>
        <CartButton itemQuantity={0} />
        <CartButton itemQuantity={1} />
        <CartButton itemQuantity={12} />
        <CartButton itemQuantity={120} />
      </Row>
    </Section>
  )
}

/**
 * The first row shows toggles in chosen states; below it, one scrolling row per variant shows the
 * chip off, on, and on with a count of 2.
 */
function Chips() {
  const styles = useStyles()
  // Drives just the first chip. The others have fixed states, so pressing them changes nothing.
  const [isOn, setIsOn] = useState(true)
  // The variant rows come from the enum's own values, so a new variant appears here without
  // further work. Each value doubles as key and label, which relies on the values being distinct
  // strings.
  return (
    <Section title="Filtros">
      <Row style={styles.tight}>
        <ChipFilters
          variant={ChipFilterVariant.TOGGLE}
          label="Envío gratis"
          startIcon={IconName.Truck}
          isActive={isOn}
          onPress={() => setIsOn(!isOn)}
        />
        <ChipFilters variant={ChipFilterVariant.TOGGLE} label="0 % interés" isActive={false} onPress={nothing} />
        <ChipFilters variant={ChipFilterVariant.TOGGLE} label="Inactivo" isActive disabled />
      </Row>
      {Object.values(ChipFilterVariant).map((variant) => (
        <ScrollView
          key={variant}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tight}
        >
          <ChipFilters variant={variant} label={variant} isActive={false} onPress={nothing} />
          <ChipFilters variant={variant} label={variant} isActive onPress={nothing} />
          <ChipFilters variant={variant} label={variant} isActive totalActiveFilters={2} onPress={nothing} />
        </ScrollView>
      ))}
    </Section>
  )
}

/**
 * Three cards: one with a discount and instalments, one with a heart and an unavailable label, and
 * one with hardly any content. Under them stand the loose button states. The discount is
 * consistent with its prices: 287,250 less 20 % is 229,800, and six instalments of 38,300 add up
 * to the same 229,800.
 */
function Products() {
  const styles = useStyles()
  // Shared by the heart on the second card and the loose one in the row below, so pressing either
  // turns both. The last heart is fixed as checked and ignores it.
  const [isFavorite, setIsFavorite] = useState(false)
  return (
    <Section title="Productos">
      <View style={styles.products}>
        <ProductCardV2.Root onPress={nothing} style={styles.product}>
          <ProductCardV2.Image source={{ uri: picture('headphones') }} style={styles.tall} />
          <View style={styles.tag}>
            <ProductCardV2.DiscountTag>-20 %</ProductCardV2.DiscountTag>
          </View>
          <View style={styles.texts}>
            <ProductCardV2.Name numberOfLines={1}>Audífonos inalámbricos Sereno</ProductCardV2.Name>
            <View>
              <ProductCardV2.PriceStriked>{formatCurrency(287_250)}</ProductCardV2.PriceStriked>
              <ProductCardV2.Price>{formatCurrency(229_800)}</ProductCardV2.Price>
              <ProductCardV2.Installments>6 cuotas de {formatCurrency(38_300)}</ProductCardV2.Installments>
            </View>
            <ProductCardV2.FreeShippingTag>Envío gratis</ProductCardV2.FreeShippingTag>
            <ProductCardV2.Seller>Casa Guadua</ProductCardV2.Seller>
          </View>
        </ProductCardV2.Root>
        <ProductCardV2.Root onPress={nothing} style={styles.product}>
          <ProductCardV2.Image source={{ uri: picture('armchair') }} style={styles.squareCorners} />
          <View style={styles.heart}>
            <FavoriteButton isChecked={isFavorite} onPress={() => setIsFavorite(!isFavorite)} />
          </View>
          <View style={styles.texts}>
            <ProductCardV2.Brand>Páramo</ProductCardV2.Brand>
            <ProductCardV2.Name numberOfLines={1}>Silla de descanso</ProductCardV2.Name>
            <ProductCardV2.Price>{formatCurrency(1_250_000)}</ProductCardV2.Price>
            <ProductCardV2.PriceTag>6 cuotas sin interés</ProductCardV2.PriceTag>
            <ProductCardV2.LabelUnavailable>Agotado</ProductCardV2.LabelUnavailable>
          </View>
        </ProductCardV2.Root>
        <ProductCardV2.Root onPress={nothing} style={styles.product}>
          <ProductCardV2.Image source={{ uri: '' }} style={styles.low} />
          <View style={styles.texts}>
            <ProductCardV2.Name numberOfLines={1}>Sin foto</ProductCardV2.Name>
          </View>
        </ProductCardV2.Root>
      </View>
      <Row>
        <DefaultState />
        <LoadingState />
        <SuccessState />
        <FavoriteButton isChecked={isFavorite} onPress={() => setIsFavorite(!isFavorite)} />
        <FavoriteButton isChecked isAnimated={false} iconProps={{ size: 'sm', color: 'ColorIconPrimaryDefault' }} />
      </Row>
    </Section>
  )
}

/**
 * The modal stays in the tree and is shown or hidden through isVisible; the button opens it and
 * its onClose must set the state back, or it could not be opened again.
 */
function Pictures() {
  const styles = useStyles()
  const [isOpen, setIsOpen] = useState(false)
  // Positions count from 0, so an initial index of 1 opens the modal on the armchair, the second
  // of the three pictures. Keep the index below the number of images when changing the list.
  return (
    <Section title="Fotos de cerca">
      <Button.Secondary testID="opens-photos" onPress={() => setIsOpen(true)}>
        Ver fotos
      </Button.Secondary>
      <ProductImageZoomModal
        images={['headphones', 'armchair', 'bicycle'].map(picture)}
        initialIndex={1}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
      />
      <View style={styles.zoomable}>
        <ZoomableImage source={{ uri: picture('bicycle') }} />
      </View>
    </Section>
  )
}

/**
 * Sets a short store name against a very long one, to show how the card treats text that does not
 * fit. The transparent variant sits in the coloured box for contrast.
 */
function Sellers() {
  const styles = useStyles()
  // Spread before the other props, so a card can replace any of these values: the second card's
  // own logoImage wins because it comes later.
  const seller = { logoImage: logo, onNavigateToMerchant: nothing }
  return (
    <Section title="Tiendas">
      <CardSeller>
        <CardSeller.Main {...seller} storeName="Casa Guadua" isTopSeller isVerified />
      </CardSeller>
      <CardSeller>
        <CardSeller.Main
          {...seller}
          logoImage=""
          storeName="Almacenes y Distribuidora La Vereda del Café de Santa Rosa de Cabal y Compañía"
          isTopSeller={false}
          isVerified
        />
      </CardSeller>
      <View testID="opens-top-seller">
        <CardSeller.Top />
      </View>
      <View style={styles.brand}>
        <CardSeller.Top variant="transparent" />
      </View>
    </Section>
  )
}

/**
 * Runs the card through its sizes with carts of 0, 25,000 and 100,000 against a minimum of
 * 100,000: nothing, a quarter and the full amount.
 */
function FreeShipping() {
  // The texts are fixed and not worked out from the cart. The remaining 75,000 is 100,000 −
  // 25,000, so it matches the cards with 25,000 in the cart; change the minimum or that cart and
  // both formatted amounts need attention.
  const shipping = {
    baselineMinimumAmount: 100_000,
    formattedAmount: formatCurrency(100_000),
    formattedRemainingAmount: formatCurrency(75_000),
    seller: 'Casa Guadua',
  }
  // Overrides must follow the spread to take effect, as with the minimum of 0 on the first card
  // and the longer seller name on the first compact one.
  return (
    <Section title="Envío gratis">
      <FreeShippingCard {...shipping} baselineMinimumAmount={0} cartAmount={0} />
      <FreeShippingCard {...shipping} cartAmount={100_000} onPress={nothing} />
      <FreeShippingCard {...shipping} cartAmount={0} />
      <FreeShippingCard {...shipping} cartAmount={25_000} onPress={nothing} />
      <FreeShippingCard {...shipping} cartAmount={25_000} size="mid" />
      <FreeShippingCard {...shipping} cartAmount={100_000} size="mid" />
      <FreeShippingCard {...shipping} cartAmount={25_000} size="compact" seller="Almacenes La Vereda del Café" />
      <FreeShippingCard {...shipping} cartAmount={100_000} size="compact" />
      <Text.Legal>Las fotos vienen del servidor de imágenes; sin él se ve el camión.</Text.Legal>
    </Section>
  )
}

/**
 * Spacing, colours and radii come from the uiKit part of the theme; the rest stays in theme, which
 * supplies the one older radius name. Two products at 47 % fill 94 % of a row, leaving 6 % for the
 * gap, and the third wraps; a wider gap would push the second down too. The tag and the heart are
 * positioned absolutely so they lie over the picture without moving the text.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing }, ...theme }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  apart: { paddingTop: spacing[2], gap: spacing[6] },
  tight: { gap: spacing[2] },
  brand: { gap: spacing[3], padding: spacing[4], borderRadius: borderRadius.xl, backgroundColor: colors.kuvo[700] },
  products: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: spacing[3] },
  product: { width: '47%' },
  tall: { height: 142 },
  low: { height: 88 },
  squareCorners: { height: 142, borderRadius: theme.BorderRadiusRound12 },
  tag: { position: 'absolute', top: spacing[4], left: spacing[4] },
  heart: { position: 'absolute', top: spacing[4], right: spacing[4] },
  texts: { padding: spacing[2], gap: spacing[2] },
  zoomable: { height: 240, overflow: 'hidden', borderRadius: borderRadius.xl },
}))
