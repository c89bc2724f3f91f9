import type { Domain } from '../../core/domain.ts'

export type ServerMessage = {
  consumerId: string
  eventId: string
  eventName: string
  payload: object
  processId: string
  processName: string
  timestamp: string
}

/** The messages of a person's processes; whoever leads a process adds to them. */
export const orchestratorState = (): { messages: ServerMessage[] } => ({ messages: [] })

export default {
  state: orchestratorState,
  resolvers: {
    Query: {
      getServerMessages: (_, { input: { processId, processName } }, { person, stateOf }) =>
        stateOf(orchestratorState, person).messages.filter(
          (message) => message.processId === processId && (!processName || message.processName === processName),
        ),
    },
  },
} satisfies Domain
