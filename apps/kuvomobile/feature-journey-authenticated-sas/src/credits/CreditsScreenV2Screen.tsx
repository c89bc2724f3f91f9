import { ampli } from '@kuvo/data-access-analytics'
import { PerformanceTracker, PerformanceTrackerProvider, ScreenPerformanceTracker } from '@kuvo/data-access-performance'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { BillPaymentsEntry, useCanTopUp } from '@kuvo/feature-module-bill-payments'
import { CreditsScreen, CupoCommunication } from '@kuvo/feature-module-lending'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'

const NAME = 'FEATURE_JOURNEY_AUTHENTICATED_CREDITS'

const trackPerformance = (name: string, eventName: string, timeToCompletion: number) =>
  AppSessionMonitor.track(eventName, { name, timeToCompletion })

export function CreditsScreenV2Screen() {
  const styles = useStyles()
  const canTopUp = useCanTopUp()
  // The wall goes with the content, under the tabs that stay.
  const scrolled = useSharedValue(0)
  const withContent = useAnimatedStyle(() => ({ transform: [{ translateY: -Math.max(0, scrolled.get()) }] }))
  return (
    <ScreenPerformanceTracker name={NAME}>
      <PerformanceTrackerProvider trackPerformance={trackPerformance}>
        <PerformanceTracker
          name={NAME}
          onFinish={(screenName, timeToCompletion) => ampli.componentFinishRender({ screenName, timeToCompletion })}
        >
          <View style={styles.page}>
            <Animated.View style={[StyleSheet.absoluteFill, withContent]}>
              <MorningWall />
            </Animated.View>
            {/* At the bottom the content passes under the floating bar. */}
            <SafeAreaView edges={['top']} style={styles.content}>
              <View style={styles.notice}>
                <CupoCommunication />
              </View>
              <CreditsScreen
                onScrolled={(distance) => scrolled.set(distance)}
                offer={canTopUp && <BillPaymentsEntry />}
              />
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
