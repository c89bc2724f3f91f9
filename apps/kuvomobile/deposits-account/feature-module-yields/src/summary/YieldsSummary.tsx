import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { RefreshControl, ScrollView } from 'react-native'
import { UIVariants } from './UIVariants'
import { YieldsInfoPopover } from './YieldsInfoPopover'
import { useYieldsSummaryContext, YieldsSummaryProvider } from './YieldsSummaryContext'

/** What the savings have earned, or how they begin to. */
export const YieldsSummary = () => (
  <YieldsSummaryProvider>
    <Content />
    <YieldsInfoPopover />
  </YieldsSummaryProvider>
)

function Content() {
  const { statuses, actions } = useYieldsSummaryContext()
  const { uiKit } = useTheme()
  const styles = useStyles()
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          refreshing={statuses.isRefreshing}
          onRefresh={actions.handleRefresh}
          tintColor={uiKit.colors.kuvo[700]}
          colors={[uiKit.colors.kuvo[700]]}
        />
      }
    >
      {statuses.isNewAccount ? <UIVariants.NewAccount /> : <UIVariants.Optimal />}
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.color.background.neutral.default },
  content: { flexGrow: 1 },
}))
