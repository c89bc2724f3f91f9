import { NAVBAR_TOTAL_MARGIN, TopTabScroller } from '@kuvo/ui-components'
import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { colors, makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactNode, useState } from 'react'
import { RefreshControl, ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface PageFrameProps {
  children: ReactNode
  /** Lies at the end of the page, over its whole width. */
  footer?: ReactNode
  /** Somebody pulls the page down. */
  onRefresh?: () => Promise<unknown>
}

/** The savings page as a journey shows it: among its tabs, or over them with a way back. */
export function PageFrame({ children, footer, onRefresh }: PageFrameProps) {
  const navigation = useKuvoNavigation()
  const isTab = (navigation.getState().type as string) === 'tab'
  const insets = useSafeAreaInsets()
  const styles = useStyles()
  const [isRefreshing, setIsRefreshing] = useState(false)
  async function refresh() {
    setIsRefreshing(true)
    await onRefresh?.()
    setIsRefreshing(false)
  }
  const end = isTab ? NAVBAR_TOTAL_MARGIN : insets.bottom + styles.content.gap
  return (
    <TopTabScroller navigation={isTab ? navigation : undefined}>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.column, { paddingTop: insets.top + styles.content.gap / 2 }]}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              progressViewOffset={insets.top}
              tintColor={colors.kuvo[700]}
              colors={[colors.kuvo[700]]}
            />
          )
        }
      >
        <MorningWall />
        {!isTab && (
          <NavigationButton
            icon="left"
            colorScheme="primary"
            variant="subtle"
            onPress={() => navigation.goBack()}
            style={styles.back}
          />
        )}
        <View style={[styles.content, { paddingBottom: footer ? styles.content.gap : end }]}>{children}</View>
        {footer && <View style={[styles.footer, { paddingBottom: end }]}>{footer}</View>}
      </ScrollView>
    </TopTabScroller>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  column: { flexGrow: 1 },
  // The icon, not its touch area, lines up with the text below.
  back: { alignSelf: 'flex-start', marginLeft: theme.Spacing16, marginBottom: theme.Spacing8 },
  content: { flexGrow: 1, gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  footer: { backgroundColor: theme.color.background.neutral.strong },
}))
