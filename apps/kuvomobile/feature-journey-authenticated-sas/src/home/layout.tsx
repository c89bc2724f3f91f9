import { Text } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

type Frame = ComponentProps<typeof View>

/** Keeps clear of the status bar, also inside what scrolls. */
export function SafeArea({ style, ...rest }: Frame) {
  return <View {...rest} style={[{ paddingTop: useSafeAreaInsets().top }, style]} />
}

/** The same with a ground of its own. */
export function SafeAreaWithBanner({
  backgroundColor = surface.white,
  style,
  ...rest
}: Frame & { backgroundColor?: string }) {
  return <SafeArea {...rest} style={[{ backgroundColor }, style]} />
}

export function ScrollViewContainer({ contentContainerStyle, ...rest }: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView
      nestedScrollEnabled
      {...rest}
      contentContainerStyle={[{ flexGrow: 1, flexShrink: 0 }, contentContainerStyle]}
    />
  )
}

/** Fills the page, unless the shop has nothing to show on it. */
export function HomeComponentsContainer({
  isShoppingOutage = false,
  style,
  ...rest
}: Frame & { isShoppingOutage?: boolean }) {
  return <View {...rest} style={[!isShoppingOutage && { flex: 1 }, style]} />
}

export function Title({ style, ...rest }: ComponentProps<typeof Text.Title>) {
  return <Text.Title variant="section" {...rest} style={[useStyles().title, style]} />
}

export function CarouselTitle({ style, ...rest }: ComponentProps<typeof Text.Title>) {
  return <Title {...rest} style={[useStyles().carouselTitle, style]} />
}

export function SearchBarContainer({ style, ...rest }: Frame) {
  return <View {...rest} style={[useStyles().search, style]} />
}

const useStyles = makeStyles((theme) => ({
  title: { alignSelf: 'flex-start' },
  carouselTitle: { marginLeft: theme.Spacing24 },
  search: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
