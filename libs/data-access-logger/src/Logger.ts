import { HttpClient } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'
import { redact } from '@kuvo/util-redaction'
import { errorFacts } from './errorFacts'

type LogEntry = { response: unknown; description: string }

/** The remote log. It never fails its caller: what can't be logged is lost. */
export const Logger = {
  loggerRequest: async ({ response, description }: LogEntry) => {
    try {
      // A client without interceptors: a refused log entry must not renew the session, which would log again.
      const client = HttpClient.getInstance().create()
      await client.post(Envs.LOGGER_API, redact({ response: errorFacts(response) ?? response, description }))
    } catch {
      // Nobody is left to tell.
    }
  },
}
