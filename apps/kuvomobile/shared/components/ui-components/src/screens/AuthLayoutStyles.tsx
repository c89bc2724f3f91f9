import { MorningWall, SceneCloud } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { elevation, makeStyles, surface } from '@kuvo/ui-theme'
import { StatusBar } from 'expo-status-bar'
import { type ComponentProps, type ComponentType, use } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

type Box = ComponentProps<typeof View>

const SCREEN_EDGE = 38

const useInsets = () => use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 }

/** The screen’s frame: the wall with the morning light, and room at the bottom. */
function Container({ style, ...rest }: Box) {
  const { bottom } = useInsets()
  return <ContainerNoPaddingBottom {...rest} style={[{ paddingBottom: Math.max(bottom, SCREEN_EDGE) }, style]} />
}

function ContainerNoPaddingBottom({ style, children, ...rest }: Box) {
  return (
    <View {...rest} style={[useStyles().frame, style]}>
      <StatusBar style="dark" />
      <MorningWall />
      {children}
    </View>
  )
}

/** Keeps clear of the status bar. */
const SafeArea = () => <View style={{ height: useInsets().top }} />

function Wrapper({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().wrapper, style]} />
}

/** What happened, in the middle of a page; scrolls where large text needs more room. */
function ErrorMain({ children, style, ...rest }: ComponentProps<typeof ScrollView>) {
  const styles = useStyles()
  return (
    <ScrollView {...scrollByKeyboard} {...rest} style={[styles.fill, style]} contentContainerStyle={styles.errorMain}>
      {children}
    </ScrollView>
  )
}

/** The drawing that says it at a glance, smaller on a short phone. */
function ErrorImage({ Scene = SceneCloud }: { Scene?: ComponentType<{ width: number }> }) {
  const { height } = useWindowDimensions()
  return <Scene width={Math.min(220, Math.round(height * 0.26))} />
}

function ErrorTitle(rest: ComponentProps<typeof Text.Display>) {
  return <Text.Display role="heading" align="center" intensity="strong" {...rest} />
}

function ErrorDescription(rest: ComponentProps<typeof Text.Body>) {
  return <Text.Body variant="large" align="center" intensity="weak" {...rest} />
}

/** The buttons in a column of their own. */
function ButtonsWrapper({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().buttons, style]} />
}

type Part = keyof ReturnType<typeof useStyles>

/** A box that only has its place. */
const box = (part: Part) =>
  function LayoutPart({ style, ...rest }: Box) {
    return <View {...rest} style={[useStyles()[part], style]} />
  }

/** What may be taller than the screen. */
function ScrollViewContainer({ style, contentContainerStyle, ...rest }: ComponentProps<typeof ScrollView>) {
  const styles = useStyles()
  return (
    <ScrollView
      {...scrollByKeyboard}
      {...rest}
      style={[styles.fill, style]}
      contentContainerStyle={[styles.scrollContent, contentContainerStyle]}
    />
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  frame: { flex: 1, backgroundColor: surface.canvas },
  fill: { flex: 1 },
  wrapper: { flex: 1, paddingHorizontal: theme.Spacing24 },
  errorMain: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing24,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
  },
  buttons: { gap: theme.Spacing12, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  scrollContent: { flexGrow: 1, paddingHorizontal: theme.Spacing24 },
  main: { flex: 1, gap: theme.Spacing24 },
  form: { gap: theme.Spacing16 },
  longButton: { width: '100%' },
  longButtonBottom: { width: '100%', marginTop: 'auto' },
  cards: { gap: theme.Spacing12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  cardColumn: { flex: 1 },
  cardIcon: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  cardContent: { gap: theme.Spacing8 },
}))

/** What the identity screens are laid out with. */
export const AuthLayoutStyles = {
  Container,
  ContainerNoPaddingBottom,
  SafeArea,
  Wrapper,
  ErrorMain,
  ErrorImage,
  ErrorTitle,
  ErrorDescription,
  ErrorActions: ButtonsWrapper,
  ButtonsWrapper,
  ButtonWrapper: box('longButton'),
  Main: box('main'),
  Form: box('form'),
  ScrollViewContainer,
  LongButton: box('longButton'),
  LongButtonBottom: box('longButtonBottom'),
  CardWrapper: box('cards'),
  Card: box('card'),
  CardColumn: box('cardColumn'),
  CardIconContainer: box('cardIcon'),
  CardContent: box('cardContent'),
}
