import { StickyHeaderWrapper, useStickyHeader } from '@kuvo/deposits-ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'
import { Layout } from '../../zone/Layout'
import { STICKY_HEADER_INITIAL_TRANSLATE_Y, STICKY_HEADER_SCROLL_THRESHOLD_PERCENTAGE } from './BreBKeysHomeConstants'
import { BreBKeysHomeProvider } from './BreBKeysHomeContext'
import { Fragments } from './Fragments'

/** Where the keys begin for whoever has one: what to do with them, and the money that moves. */
export const BreBKeysHome = () => (
  <BreBKeysHomeProvider>
    <Content />
  </BreBKeysHomeProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-home' })
  const { handleScroll, stickyHeaderStyle } = useStickyHeader({
    scrollThresholdPercentage: STICKY_HEADER_SCROLL_THRESHOLD_PERCENTAGE,
    initialTranslateY: STICKY_HEADER_INITIAL_TRANSLATE_Y,
  })
  const { top } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <StickyHeaderWrapper style={[{ paddingTop: top }, stickyHeaderStyle]}>
        <Fragments.TransactionsHeader />
      </StickyHeaderWrapper>
      <ScrollView
        onScroll={handleScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.scrolled, { paddingTop: top }]}
      >
        <MorningWall />
        <Layout.Header title={t('header')} hasHelp />
        <View style={styles.content}>
          <View style={styles.heading}>
            <Text.Title variant="screen">{t('title')}</Text.Title>
            <Text.Body variant="large" intensity="weak">
              {t('description')}
            </Text.Body>
          </View>
          <Fragments.InfoMessage />
          <Fragments.Actions />
          <ScrollView nestedScrollEnabled style={styles.movements}>
            <SafeAreaView edges={['bottom']}>
              <Fragments.Transactions />
            </SafeAreaView>
          </ScrollView>
        </View>
      </ScrollView>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, gap: theme.Spacing24 },
  heading: { gap: theme.Spacing8, paddingTop: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
  movements: {
    flexGrow: 1,
    minHeight: 420,
    marginTop: theme.Spacing8,
    paddingTop: theme.Spacing8,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
  },
}))
