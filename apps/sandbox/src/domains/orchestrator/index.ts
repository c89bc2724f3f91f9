import type { Domain } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { anyProcess, moveTo, processOf, type Standing } from './processes.ts'
import { stream } from './stream.ts'

/** Processes that the server leads step by step. Each kind has a folder of its own. */
export default {
  resolvers: {
    Query: {
      getServerMessages: (_, { input: { processId, processName } }, { person }) =>
        (processOf(person, processId)?.messages ?? []).filter(
          (message) => !processName || message.processName === processName,
        ),
    },
  },

  routes: (app) => {
    stream(app)

    // { "step": "CHECKOUT_CLOSED", "statusReason": "checkout-closed-timeout" }, also with a "status" and further fields
    app.post('/processes/:processId/step', async (context) => {
      const process = anyProcess(context.req.param('processId'))
      const { step, ...standing } = await context.req.json<Standing & { step?: string }>()
      if (!step) throw badInput('Say which "step"')
      moveTo(process, step, standing)
      return context.json(process.messages.at(-1))
    })
  },
} satisfies Domain
