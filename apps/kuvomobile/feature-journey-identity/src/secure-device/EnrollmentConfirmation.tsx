/*
 * Picks one of two looks for the finished enrolment by a feature toggle, read anew at each render;
 * both lead home with the same callback.
 */
import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useGoHome } from '@kuvo/util-navigation'
import { EnrollmentConfirmationV1 } from './EnrollmentConfirmationV1'
import { EnrollmentConfirmationV2 } from './EnrollmentConfirmationV2'

export function EnrollmentConfirmation() {
  // Memoised, the flag would be read once.
  'use no memo'
  const goHome = useGoHome()
  const isV2 = getToggle(IDENTITY_FEATURE_TOGGLES.ENABLE_SECURE_DEVICE_V2_UI_RELEASE)
  return isV2 ? <EnrollmentConfirmationV2 onEnter={goHome} /> : <EnrollmentConfirmationV1 onEnter={goHome} />
}
