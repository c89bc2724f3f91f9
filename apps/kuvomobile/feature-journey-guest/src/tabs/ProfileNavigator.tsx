import { ampli } from '@kuvo/data-access-analytics'
import { PerformanceTracker, PerformanceTrackerProvider, ScreenPerformanceTracker } from '@kuvo/data-access-performance'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { createKuvoStackNavigator, FeatureProfileRoutes } from '@kuvo/util-navigation'
import { ProfileMain } from '../profile/ProfileMain'
import { PurchasesPlaceholderScreen } from '../profile/PurchasesPlaceholderScreen'

const Stack = createKuvoStackNavigator()

const NAME = FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN

const trackPerformance = (name: string, eventName: string, timeToCompletion: number) =>
  AppSessionMonitor.track(eventName, { name, timeToCompletion })

export const ProfileNavigator = () => (
  <ScreenPerformanceTracker name={NAME}>
    <PerformanceTrackerProvider trackPerformance={trackPerformance}>
      <PerformanceTracker
        name={NAME}
        onFinish={(screenName, timeToCompletion) => ampli.componentFinishRender({ screenName, timeToCompletion })}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
          <Stack.Screen name={FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN_SCREEN} component={ProfileMain} />
          <Stack.Screen
            name={FeatureProfileRoutes.FEATURE_MODULE_PURCHASES}
            getComponent={() => PurchasesPlaceholderScreen}
          />
        </Stack.Navigator>
      </PerformanceTracker>
    </PerformanceTrackerProvider>
  </ScreenPerformanceTracker>
)
