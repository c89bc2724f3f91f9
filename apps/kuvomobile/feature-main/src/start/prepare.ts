import { AmpliConfig, RegisterPlugins } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { DeviceIdStrategyFactory, forgetLeftovers, readFlags, readRememberedUser } from '@kuvo/feature-module-auth'
import { Envs } from '@kuvo/util-environment'
import { withTimeout } from '@kuvo/utils'
import { nativeApplicationVersion } from 'expo-application'
import { Platform } from 'react-native'
import { readNotice } from './useNotice'

// A slow flag service must not hold up the first screen: until it answers, every flag reads its default.
const FLAGS_WAIT_MS = 1500

let prepared: Promise<void> | undefined

/**
 * What the first screen waits for: the device's identifier, on every request from then on, and the flags.
 * Begun as early as there is a storage, so that their answers come while the providers are being drawn.
 */
export function prepareStart() {
  prepared ??= prepare()
  return prepared
}

async function prepare() {
  void readStartScreen()
  const deviceId = await readDeviceId()
  startAnalytics(deviceId)
  await startFlags(deviceId)
}

/** Whom it greets is read together with the flags. */
async function readStartScreen() {
  const isLoggedIn = (await AppStorage.getItem(StorageKeys.USER_IS_LOGGED_IN)) === 'true'
  if (isLoggedIn) return
  await forgetLeftovers()
  await readRememberedUser()
}

/** A phone that doesn't tell its identifier still gets an app that starts. */
async function readDeviceId() {
  try {
    // A browser has no identifier of its own either: one is made and kept, as on an iPhone.
    const platform = Platform.select({ web: 'ios', default: Platform.OS })
    return await DeviceIdStrategyFactory.createStrategy(platform).getDeviceId()
  } catch (error) {
    AppSessionMonitor.captureException(error, { tags: { module: 'app', action: 'read device id' } })
    return ''
  }
}

/** The client knows its device at once; its library is read after the first screen, and nobody waits for that. */
async function startAnalytics(deviceId: string) {
  const environment = { ...Envs, isDev: Envs.IS_PRODUCTION !== 'true' }
  await AmpliConfig.AmplitudeInitializer(environment, nativeApplicationVersion ?? '', deviceId)
  RegisterPlugins(AppSessionMonitor)
  if (__DEV__) require('@kuvo/feature-developer').recordSentEvents()
}

/** Before a login, flags are the phone's. */
async function startFlags(deviceId: string) {
  const flags = ToggleAccessorFactory('SPLIT').useInstance()
  if (deviceId) flags.setClientId(deviceId)
  await withTimeout(flags.initialize(Envs.SPLIT_KEY_CO), FLAGS_WAIT_MS).catch((error) => console.warn(error))
  // By the flags of last time the app is closed: only then is it worth waiting for fresh ones.
  if (!flags.getClient() && readNotice()) await readFlags()
}
