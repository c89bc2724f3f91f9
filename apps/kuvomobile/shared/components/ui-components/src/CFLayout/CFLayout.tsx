/*
 * Lays out a scrolling page with a sticky header that hides as one scrolls down, and a rounded
 * sheet below it. The top inset, the page and the header share one tint, so they read as a single
 * surface behind the sheet's corners. The scroller around the page is given the parent navigator,
 * not the screen's own.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { TopTabScroller } from '../layout/TopTabScroller'

type Box = ComponentProps<typeof View>

function Layout(props: ComponentProps<typeof ScrollView>) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  // The props come last: a caller's style or contentContainerStyle replaces the default instead of
  // adding to it, and the tint or the growth to full height goes with it.
  return (
    <>
      <SafeAreaView edges={['top']} style={styles.tint} />
      <TopTabScroller navigation={navigation.getParent()}>
        <ScrollView
          nestedScrollEnabled
          stickyHeaderIndices={[0]}
          stickyHeaderHiddenOnScroll
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={15}
          decelerationRate="fast"
          style={styles.tint}
          contentContainerStyle={styles.page}
          {...props}
        />
      </TopTabScroller>
    </>
  )
}

function Header({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().tint, style]} />
}

function Body({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().body, style]} />
}

const useStyles = makeStyles((theme) => ({
  tint: { backgroundColor: theme.uiKit.colors.kuvo[100] },
  page: { flexGrow: 1 },
  body: {
    minHeight: '90%',
    zIndex: 10,
    borderTopLeftRadius: theme.size[32],
    borderTopRightRadius: theme.size[32],
    backgroundColor: theme.color.background.neutral.weakest,
  },
}))

/** The financing company’s home: a tinted header that leaves while one reads, over a light sheet. Header comes first. */
export const CFLayout = { Layout, Header, Body }
