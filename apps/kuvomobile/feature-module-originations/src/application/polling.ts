import type { GetApplicationScreenQuery } from '@kuvo/shared-bff-util-documents'

export type ServerScreen = GetApplicationScreenQuery['getApplicationScreen']

export interface ApplicationScreen extends ServerScreen {
  /** Why nobody need ask for the time being; empty when there is no reason. */
  stopPolling: { reason: string; shouldStop: boolean }
  /** Where to go; null for whoever is there already. */
  nextStep?: string | null
}

export interface PollingResult {
  getApplicationScreen: ApplicationScreen
}

/** The server leaves out what it doesn't know. */
type Known = { journey?: Partial<ServerScreen['journey']> | null }

export function getStopPollingReason(before?: Known, latest?: Known) {
  const { currentStep, currentScreen } = latest?.journey ?? {}
  if (currentStep !== before?.journey?.currentStep) return `stage_${currentStep}`
  if (currentScreen !== before?.journey?.currentScreen) return `step_${currentScreen}`
}

export function getNextStep(before?: Known, latest?: Known) {
  const screen = latest?.journey?.currentScreen
  if (!before) return screen
  return screen === before.journey?.currentScreen ? null : screen
}

/** An answer, with what it changes for whoever has the one before it. */
export function compare(before: ServerScreen | undefined, latest: ServerScreen): ApplicationScreen {
  const reason = getStopPollingReason(before, latest) ?? ''
  return { ...latest, stopPolling: { reason, shouldStop: reason !== '' }, nextStep: getNextStep(before, latest) }
}
