/*
 * Lays out the brand's drawings on one page: logos, loaders, horizons, scenes, products, the full
 * icon set and wide landscapes. Scenes, products and icons are drawn by looping over lists, while
 * the others are written out one by one to show their sizes, inverted forms and limits. Colours
 * for drawings that take a plain value are read back from the style sheet, which keeps them in
 * step with the theme.
 */
import {
  DawnCover,
  Horizon,
  IconName,
  Landscape,
  LogoAvatar,
  LogoKuvo,
  LogoSymbol,
  MorningWall,
  NamedIcon,
  PicturePlaceholder,
  ProductArmchair,
  ProductFridge,
  ProductHeadphones,
  ProductLamp,
  ProductPhone,
  SceneCloud,
  SceneDoor,
  SceneIdCard,
  SceneKey,
  SceneLetter,
  SceneLock,
  ScenePlant,
  SceneSunrise,
  SceneWindow,
  Sunrise,
  SunriseLoader,
} from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Note, Row, Section } from '../Section'

/**
 * Each component's function name serves as its React key, here and for the scenes, so names within
 * a list must differ.
 */
const products = [ProductFridge, ProductHeadphones, ProductPhone, ProductArmchair, ProductLamp]
const scenes = [
  SceneWindow,
  ScenePlant,
  SceneCloud,
  SceneSunrise,
  SceneLetter,
  SceneLock,
  SceneIdCard,
  SceneDoor,
  SceneKey,
]

export default function IconsPage() {
  const styles = useStyles()
  // The icon count and the grid both come from IconName, so a new entry shows up in each without
  // an edit here. Horizon is drawn at 0.7 and at both ends, 0 and 1, where a drawing is most
  // likely to break.
  return (
    <View style={styles.page}>
      <MorningWall />
      <Section title="Marca">
        <Row>
          <LogoKuvo width={102} />
          <LogoSymbol width={32} />
          <LogoAvatar width={40} />
        </Row>
        <Row style={styles.brand}>
          <LogoKuvo width={102} isInverted />
          <LogoSymbol width={32} isInverted />
          <LogoAvatar width={40} isInverted />
        </Row>
      </Section>
      <Section title="Cargador y horizonte">
        <Row>
          <SunriseLoader size={64} />
          <SunriseLoader />
          <SunriseLoader size={24} color={styles.brand.backgroundColor} />
          <SunriseLoader size={16} color={styles.brand.backgroundColor} strokeWidth={1.6} />
        </Row>
        <Horizon share={0.7} />
        <Horizon share={0} />
        <Horizon share={1} />
      </Section>
      <Section title="Escenas">
        <Row>
          {scenes.map((Scene) => (
            <Scene key={Scene.name} width={160} />
          ))}
        </Row>
      </Section>
      <Section title="Productos">
        <Row>
          {products.map((Product) => (
            <Product key={Product.name} width={90} />
          ))}
          <PicturePlaceholder width={96} />
          <PicturePlaceholder width={32} />
        </Row>
      </Section>
      <Section title={`${Object.keys(IconName).length} iconos`}>
        <Row style={styles.icons}>
          {Object.values(IconName).map((name) => (
            <View key={name} style={styles.icon}>
              <NamedIcon name={name} color={styles.ink.color} />
              <Note>{name}</Note>
            </View>
          ))}
        </Row>
      </Section>
      <View style={styles.wide}>
        <Sunrise />
        <Sunrise rise="half" />
        <DawnCover />
        <DawnCover rise="half" />
        <View style={styles.sky}>
          <Landscape width="100%" />
        </View>
      </View>
    </View>
  )
}

/**
 * The negative margin of wide cancels the page's side padding, so the landscapes reach both edges;
 * the two must keep the same spacing step. Icon cells are 72 wide and aligned to the top, so a
 * name that wraps does not push its neighbours' icons out of line.
 */
const useStyles = makeStyles(({ uiKit: { colors, spacing, borderRadius } }) => ({
  page: { padding: spacing[6], gap: spacing[7], backgroundColor: '#FCF9F5' },
  brand: { backgroundColor: colors.kuvo[700], padding: spacing[4], borderRadius: borderRadius.lg },
  ink: { color: colors.neutral[900] },
  icons: { alignItems: 'flex-start' },
  icon: { width: 72, alignItems: 'center', gap: spacing[1] },
  wide: { marginHorizontal: -spacing[6], gap: spacing[4] },
  sky: { backgroundColor: colors.kuvo[700] },
}))
