/*
 * Declares the events of login, sign-up, biometrics and identity verification, with the properties
 * that callers must or may give. The types shape only the method signatures; at runtime just the
 * keys count, once the plan's index has merged them.
 */
import { event } from './event'

/**
 * Required wherever it is used, so the caller has to name its screen.
 */
type OnScreen = { screenName: string }
type InFlow = OnScreen & { flow?: string }

/** Login, sign-up, biometrics and identity verification. */
export const identityEvents = {
  selectLogIn: event<OnScreen>(),
  selectLoginWithOtp: event<OnScreen>(),
  selectRegister: event<OnScreen>(),
  selectGuestExperience: event<OnScreen | { drawer_explore: unknown }>(),
  selectChangeUser: event<OnScreen>(),
  selectPasswordRecovery: event(),
  selectEnterPassword: event<OnScreen>(),
  selectRequestOtp: event<
    InFlow & {
      /**
       * A caller has to give these three and `screenName`; the entered values are optional. The
       * attempt number is text, so a second attempt goes in as '2', not 2.
       */
      method: string
      otpMethod: string
      attemptNumber: string
      enteredID?: string
      enteredPhoneNumber?: string
      enteredEmail?: string
    }
  >(),
  selectCreatePassword: event<OnScreen>(),
  selectCreatePasswordContinue: event<InFlow>(),
  selectContinueUniqueProfile: event<OnScreen>(),
  selectSupportHelp: event<InFlow>(),
  loginCarouselInteracted: event<{
    /**
     * These keys are in snake case, unlike most here, and the slide's position is text while the
     * navigation count is a number.
     */
    carousel_sequence_display: string[]
    manual_navigation_count: number
    autoplay_paused: boolean
    exit_slide: string
    exit_slide_position: string
  }>(),
  selectEnableBiometric: event<{ flow: string }>(),
  skipBiomtricEnrollment: event<{ exitStep: string }>(),

  idvActivateCamera: event<{ platform: 'app' }>(),
  idvAnswerExitSurvey: event<{ platform: 'app'; answer: string; exitStep: string }>(),
  idvCameraIssueContinue: event<{ platform: 'app'; errorType: string; errorStep: string }>(),
  idvCancelExitSurvey: event<{ platform: 'app'; exitStep: string }>(),
  idvInstructionsSeen: event<{ platform: 'app'; step: string }>(),
  idvToggleIdType: event<{ platform: 'app'; current: string; selected: string }>(),
  viewSdkVeriffFallbackTriggered: event<InFlow>(),
}
