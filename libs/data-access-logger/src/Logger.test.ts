/*
 * Checks what leaves the app when something is logged, by reading the entries that the fake server
 * received. The cases follow an entry through `errorFacts` and `redact`, then the logger's silence
 * when sending fails, and last the crash report. The crash lines live in a module-level list, so
 * the last case depends on no earlier one having written to it.
 */
import { HttpClient } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { Logger, LogManager } from '.'

const server = fakeServer()

test('sends message, status and code of an error, and nothing of its request', async () => {
  server.rest('POST', 'https://api.example/login', server.status(403, { otp: '123456' }))
  // The rejection is caught into a value, so that the client's real error, with its request body
  // and header, is what gets logged.
  const error = await HttpClient.post(
    'https://api.example/login',
    { answer: 'my first pet' },
    { headers: { 'x-mine': 'private' } },
  ).catch((reason) => reason)
  await Logger.loggerRequest({ response: error, description: 'Error in login of Bearer abc' })
  expect(server.logs).toEqual([
    {
      response: { name: 'AxiosError', message: expect.stringContaining('403'), status: 403, code: 'ERR_BAD_REQUEST' },
      description: 'Error in login of Bearer [redacted]',
    },
  ])
})

test('blanks secrets of records, and tells the code of a GraphQL error', async () => {
  await Logger.loggerRequest({ response: { step: 1, refreshToken: 'r-1' }, description: 'IDENTITY.START' })
  await Logger.loggerRequest({
    response: { message: 'jwt expired', extensions: { code: 'UNAUTHENTICATED', request: { body: 'b' } } },
    description: 'GraphQlError',
  })
  // The first record has no `message`, so it goes out whole and is blanked by key. The second
  // counts as an error because of its `extensions`, and its nested request is left behind.
  // `toEqual` passes over fields that are undefined.
  expect(server.logs.map(({ response }) => response)).toEqual([
    { step: 1, refreshToken: '[redacted]' },
    { message: 'jwt expired', code: 'UNAUTHENTICATED' },
  ])
})

test('a log that can’t be sent is lost quietly and doesn’t wake what watches the client’s answers', async () => {
  const renewSession = jest.fn((error) => Promise.reject(error))
  // Put on the shared instance, where it would see a 401 of any request sent through that instance
  // itself; the logger sends through a client created from it.
  HttpClient.getInstance().interceptors.response.use(undefined, renewSession)
  server.rest('POST', Envs.LOGGER_API, server.status(401))
  await expect(Logger.loggerRequest({ response: 'a', description: 'b' })).resolves.toBeUndefined()
  server.rest('POST', Envs.LOGGER_API, server.drop)
  // Two obstacles at once: the server drops the connection, and `JSON.stringify` throws on a
  // BigInt. The promise must resolve all the same.
  await expect(Logger.loggerRequest({ response: 1n, description: 'b' })).resolves.toBeUndefined()
  expect(renewSession).not.toHaveBeenCalled()
})

test('a crash report tells the last lines', async () => {
  for (let line = 1; line <= 60; line++) LogManager.logToCrashlytics(`line ${line}, password=${line}`)
  LogManager.log({
    payload: { error: new Error('bad record'), message: 'Kept out' },
    options: { enableCrashlyticsLogging: false },
  })
  LogManager.log({ payload: { error: new Error('bad record'), message: 'Recommendations' } })
  await LogManager.reportCrash(new TypeError('x is undefined'))
  const { response, description } = server.logs.at(-1)
  expect([description, response.error.message, response.crashLog.length]).toEqual(['Crash', 'x is undefined', 50])
  expect(response.crashLog.at(-2)).toMatch(/line 60, password=\[redacted]$/)
  expect(response.crashLog.at(-1)).toMatch(/Recommendations: bad record$/)
})
