import { type EngagementMessage, engagementService } from './engagementService'

type Show = (message: EngagementMessage) => void

let suppressions = 0
let reader = 0
let waiting: EngagementMessage[] = []
const presenters: Partial<Record<EngagementMessage['type'], Show>> = {}

/** Holds in-app messages back while the app shows an overlay of its own; overlays may overlap. */
export function suppressInAppMessages(): void {
  suppressions += 1
}

export function restoreInAppMessages(): void {
  suppressions = Math.max(0, suppressions - 1)
  deliver()
}

/** Fetches what the service has for the current person. */
export async function receiveMessages(): Promise<void> {
  const asked = reader
  const messages = await engagementService.getMessages()
  if (asked !== reader) return
  waiting.push(...messages)
  deliver()
}

/** The person has left: nobody else reads what was meant for them, nor what still arrives. */
export function forgetMessages(): void {
  reader += 1
  waiting = []
}

/** Whoever takes this type of message; gives the way to stop. */
export function present(type: EngagementMessage['type'], show: Show): () => void {
  presenters[type] = show
  deliver()
  return () => {
    if (presenters[type] === show) delete presenters[type]
  }
}

function deliver() {
  const messages = waiting
  waiting = []
  for (const message of messages) {
    const show = presenters[message.type]
    if (show && (message.type === 'push' || suppressions === 0)) show(message)
    else waiting.push(message)
  }
}
