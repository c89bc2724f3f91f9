import { AmpliConfig, RegisterPlugins } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { DeviceIdStrategyFactory } from '@kuvo/feature-module-auth'
import { Envs } from '@kuvo/util-environment'
import { withTimeout } from '@kuvo/utils'
import { nativeApplicationVersion } from 'expo-application'
import { Platform } from 'react-native'

// A slow flag service must not hold up the first screen: until it answers, every flag reads its default.
const FLAGS_WAIT_MS = 1500

/** What the first request needs: the device's identifier, on every request from then on, and the flags. */
export async function prepare() {
  await Promise.all([startAnalytics(), startFlags()])
}

async function startAnalytics() {
  const deviceId = await DeviceIdStrategyFactory.createStrategy(Platform.OS).getDeviceId()
  const environment = { ...Envs, isDev: Envs.IS_PRODUCTION !== 'true' }
  // The client knows its device at once; its library is read after the first screen, and nobody waits for that.
  AmpliConfig.AmplitudeInitializer(environment, nativeApplicationVersion ?? '', deviceId).then(() =>
    RegisterPlugins(AppSessionMonitor),
  )
}

async function startFlags() {
  const flags = ToggleAccessorFactory('SPLIT').useInstance()
  await withTimeout(flags.initialize(Envs.SPLIT_KEY_CO), FLAGS_WAIT_MS).catch((error) => console.warn(error))
}
