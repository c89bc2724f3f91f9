import { MorningWall, SceneCloud } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { type ComponentProps, use } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { BottomPanel } from './BottomPanel'

type Box = ComponentProps<typeof View>
type Words = ComponentProps<typeof Text.Body>

const SCREEN_EDGE = 38
const SHORT = 640

const useInsets = () => use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 }

/** The screen’s frame: the wall with the morning light, and room at the bottom. */
function Container({ style, ...rest }: Box) {
  const { bottom } = useInsets()
  return <ContainerNoPaddingBottom {...rest} style={[{ paddingBottom: Math.max(bottom, SCREEN_EDGE) }, style]} />
}

function ContainerNoPaddingBottom({ style, children, ...rest }: Box) {
  return (
    <View {...rest} style={[useStyles().frame, style]}>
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

/** What happened, in the middle of an end screen; scrolls where large text needs more room. */
function ErrorMain({ children, style, ...rest }: ComponentProps<typeof ScrollView>) {
  const styles = useStyles()
  return (
    <ScrollView {...rest} style={[styles.fill, style]} contentContainerStyle={styles.errorMain}>
      {children}
    </ScrollView>
  )
}

/** On a small phone the words need its room. */
function ErrorImage({ Scene = SceneCloud }: { Scene?: typeof SceneCloud }) {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  return height < SHORT ? null : <Scene width={220} style={styles.image} />
}

function ErrorTitle(rest: Words) {
  return <Text.Display {...rest} role="heading" align="center" intensity="strong" />
}

function ErrorDescription(props: Words) {
  return <Text.Body variant="large" align="center" intensity="weak" {...props} />
}

/** The buttons in a column of their own. */
function ButtonsWrapper({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().buttons, style]} />
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  frame: { flex: 1, backgroundColor: surface.canvas },
  fill: { flex: 1 },
  wrapper: { flex: 1, paddingHorizontal: spacing[6] },
  errorMain: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[2],
    paddingVertical: spacing[2],
    paddingHorizontal: spacing[6],
  },
  image: { marginBottom: spacing[4] },
  buttons: { gap: spacing[3] },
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
  ErrorActions: BottomPanel,
  ButtonsWrapper,
}
