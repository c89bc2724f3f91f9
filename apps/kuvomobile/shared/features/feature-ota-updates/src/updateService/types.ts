export type RunningScript = {
  /** None for the script that came with the installed app. */
  updateId: string | null
  /** When the script was made, in epoch milliseconds. */
  createdAt: number
  /** The update could not start, so the app went back by itself. */
  isRecovery: boolean
}

export interface UpdateService {
  running(): RunningScript
  /** The id of a newer update, or nothing. */
  check(): Promise<string | undefined>
  /** Fails when the update isn't signed by us; then nothing of it is kept. */
  download(): Promise<void>
  /** Starts the script anew, with what was downloaded. */
  restart(): Promise<void>
}
