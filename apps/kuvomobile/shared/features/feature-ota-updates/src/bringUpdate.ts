import { ERROR_EVENTS, type OtaConfig, TRACK_EVENTS } from './constants'
import { reportLaunch } from './launch'
import { trackOtaEvent } from './trackOtaEvent'
import { updateService } from './updateService/updateService'

/** Looks for an update and downloads it. True when one waits for the restart; a failure is reported and means none. */
export async function bringUpdate({ mode, version }: OtaConfig, onDownload: () => void): Promise<boolean> {
  try {
    await reportLaunch(updateService.running())
    trackOtaEvent(TRACK_EVENTS.OTA_UPDATE_CHECK_STARTED, { mode, version })
    const updateId = await updateService.check()
    if (!updateId) return false

    trackOtaEvent(TRACK_EVENTS.OTA_UPDATE_AVAILABLE, { updateId })
    onDownload()
    trackOtaEvent(TRACK_EVENTS.OTA_UPDATE_DOWNLOAD_STARTED, { updateId })
    await updateService.download()
    trackOtaEvent(TRACK_EVENTS.OTA_UPDATE_DOWNLOAD_COMPLETED, { updateId })
    return true
  } catch (error) {
    reportFailure(mode, error)
    return false
  }
}

/** Runs what was downloaded; a failure leaves the app with the script that it has. */
export async function applyUpdate(mode: OtaConfig['mode']) {
  try {
    await updateService.restart()
  } catch (error) {
    reportFailure(mode, error)
  }
}

function reportFailure(mode: OtaConfig['mode'], error: unknown) {
  trackOtaEvent(ERROR_EVENTS[mode], { error: error instanceof Error ? error.message : String(error) })
}
