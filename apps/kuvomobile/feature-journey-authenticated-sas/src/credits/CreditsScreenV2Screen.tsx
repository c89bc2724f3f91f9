import { ampli } from '@kuvo/data-access-analytics'
import { PerformanceTracker, PerformanceTrackerProvider, ScreenPerformanceTracker } from '@kuvo/data-access-performance'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { CreditsScreen, CupoCommunication } from '@kuvo/feature-module-lending'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

const NAME = 'FEATURE_JOURNEY_AUTHENTICATED_CREDITS'

const trackPerformance = (name: string, eventName: string, timeToCompletion: number) =>
  AppSessionMonitor.track(eventName, { name, timeToCompletion })

export function CreditsScreenV2Screen() {
  const styles = useStyles()
  return (
    <ScreenPerformanceTracker name={NAME}>
      <PerformanceTrackerProvider trackPerformance={trackPerformance}>
        <PerformanceTracker
          name={NAME}
          onFinish={(screenName, timeToCompletion) => ampli.componentFinishRender({ screenName, timeToCompletion })}
        >
          <View style={styles.page}>
            <MorningWall />
            {/* At the bottom the content passes under the floating bar. */}
            <SafeAreaView edges={['top']} style={styles.content}>
              <View style={styles.notice}>
                <CupoCommunication />
              </View>
              <CreditsScreen />
            </SafeAreaView>
          </View>
        </PerformanceTracker>
      </PerformanceTrackerProvider>
    </ScreenPerformanceTracker>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
  notice: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing16 },
}))
