/*
 * Sets up the stack of screens for proving an identity and wraps it in the provider whose context
 * they share. The stack starts at the entry point, and the table below ties each route to its
 * component. Camera screens and the Veriff loader are split off from the first load, and the front
 * photo is read ahead once the app is idle. The delay notice stands beside the navigator, inside
 * the provider, so it can cover whichever screen is open and still read the context.
 */
import { IdentityVerificationProvider } from '@kuvo/feature-identity-verification'
import {
  beginsAt,
  createKuvoStackNavigator,
  lazyScreen,
  FeatureIdentityVerificationRoutes as Routes,
} from '@kuvo/util-navigation'
import { whenIdle } from '@kuvo/utils'
import { useEffect } from 'react'
import { type ScreenList, screensOf } from '../navigation/screensOf'
import { DelayNotice } from './DelayNotice'
import { IdvApproved } from './screens/IdvApproved'
import { IdvBlackPhotoError } from './screens/IdvBlackPhotoError'
import { IdvEntryPoint } from './screens/IdvEntryPoint'
import { IdvLoadingFallback } from './screens/IdvLoadingFallback'
import { IdvRejected } from './screens/IdvRejected'
import { IdvApplicationHeavyLoader, IdvApplicationLoader } from './screens/loaders'

const Stack = createKuvoStackNavigator()

// The camera’s code is read while the person reads what is needed.
const camera = () => import('./cameraScreens')
/**
 * These five share one import, so reading one of them brings in the code of the others too.
 */
const IdvFrontPhoto = lazyScreen(camera, 'IdvFrontPhoto')
const IdvBackPhoto = lazyScreen(camera, 'IdvBackPhoto')
const IdvSelfiePhoto = lazyScreen(camera, 'IdvSelfiePhoto')
const IdvRecheckPhoto = lazyScreen(camera, 'IdvRecheckPhoto')
const IdvDeniedPermissions = lazyScreen(camera, 'IdvDeniedPermissions')
/**
 * Has an import of its own, so the idle read of the camera's code does not pull it in.
 */
const IdvVeriffLoader = lazyScreen(() => import('./screens/IdvVeriffLoader'), 'IdvVeriffLoader')

/** Which one comes next is decided by the server. */
const screens: ScreenList = {
  [Routes.FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT]: () => IdvEntryPoint,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_FRONT_PHOTO]: () => IdvFrontPhoto,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_BACK_PHOTO]: () => IdvBackPhoto,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_SELFIE_PHOTO]: () => IdvSelfiePhoto,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_DENIED_PERMISSIONS]: () => IdvDeniedPermissions,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_VERIFF_LOADER]: () => IdvVeriffLoader,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_LOADER]: () => IdvApplicationLoader,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_HEAVY_LOADER]: () => IdvApplicationHeavyLoader,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_APPROVED_APPLICATION]: () => IdvApproved,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_REJECTED_APPLICATION]: () => IdvRejected,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_RECHECK_PHOTO]: () => IdvRecheckPhoto,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_BLACK_PHOTO_ERROR]: () => IdvBlackPhotoError,
  [Routes.FEATURE_MODULE_IDENTITY_IDV_LOADING_FALLBACK]: () => IdvLoadingFallback,
}

/** Proves who somebody is, and takes them back to the flow that asked. */
export function IdentityVerificationStackNavigator() {
  // What whenIdle returns becomes the effect's cleanup. The empty list keeps this to one request
  // per mount.
  useEffect(() => whenIdle(() => void IdvFrontPhoto.read()), [])
  return (
    <IdentityVerificationProvider>
      <Stack.Navigator
        initialRouteName={Routes.FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT}
        screenLayout={beginsAt(Routes.FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT)}
        screenOptions={{ headerShown: false }}
      >
        {screensOf(Stack.Screen, screens)}
      </Stack.Navigator>
      <DelayNotice />
    </IdentityVerificationProvider>
  )
}
