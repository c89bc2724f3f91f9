/*
 * Runs the three chat adapters against a fake service built from the fixtures. The cases cover the
 * spelling of ids, the error code and single report of a failure, and which rows of an answer
 * survive parsing.
 */
import { Logger } from '@kuvo/data-access-logger'
import { type ChatBffClient, getConversation, initiateChat, sendMessage } from './adapters'
import { chatBffFixtures } from './chatBffFixtures'

/**
 * What a test passes replaces the whole answer of that method; the other methods keep their
 * fixture.
 */
const client = (answers: object = {}) =>
  Object.fromEntries(
    Object.entries({ ...chatBffFixtures, ...answers }).map(([name, answer]) => [name, jest.fn(async () => answer)]),
  ) as unknown as { [Name in keyof ChatBffClient]: jest.Mock }

/**
 * Stands in for the real logger, so nothing is sent and the reports can be counted.
 */
const log = jest.spyOn(Logger, 'loggerRequest').mockResolvedValue(undefined as never)
// Without this, reports from earlier tests would add to the count of one expected below.
beforeEach(() => log.mockClear())

test('ids are asked with in one spelling, however they come', async () => {
  const service = client()
  const inputs = [
    { userId: 'ana', chatId: '1' },
    { userid: 'ana', chatid: '1' },
  ]
  for (const input of inputs) await getConversation({ input, client: service })
  expect(service.getConversation.mock.calls).toEqual([
    [{ userid: 'ana', chatid: '1' }],
    [{ userid: 'ana', chatid: '1' }],
  ])
  const begin = { userId: 'ana', purchaseId: 'p', merchantId: 'm' }
  // The fixture answers with "chatid"; the adapter gives it back as "chatId".
  expect(await initiateChat({ input: begin, client: service })).toEqual({ chatId: 'chat-1' })
})

const own = { userId: 'ana', chatId: '1' }
// Each case holds a function, not a promise, so the call and its report happen inside its own
// test, after the log is cleared.
test.each([
  // The first spelling wins, also when it is empty.
  [
    'an empty id',
    () => getConversation({ input: { ...own, userId: '', userid: 'ana' }, client: client() }),
    'CLIENT_ERROR',
  ],
  ['no list', () => getConversation({ input: own, client: client({ getConversation: {} }) }), 'INVALID_RESPONSE'],
  [
    'no answer',
    () => sendMessage({ input: { ...own, message: 'Hola' }, client: client({ sendMessage: { sendMessage: null } }) }),
    'INVALID_RESPONSE',
  ],
  ['no client', () => sendMessage({ input: { ...own, message: 'Hola' } }), 'CLIENT_ERROR'],
])('%s is one failure, told once', async (_, ask, code) => {
  await expect(ask()).rejects.toMatchObject({ name: 'ChatAdapterError', code })
  // A failure that the adapter raises itself passes through the same catch as one from the
  // service, and neither may be reported twice.
  expect(log).toHaveBeenCalledTimes(1)
})

// The video row and the null message vanish without an error, while the quoted "Hola" keeps its
// quotes although it would parse as JSON.
test('rows that can’t be drawn are left out, and a callout may travel as a text', async () => {
  const rows = [
    { type: 'callout', content: '{"icon":"info","title":"En camino"}' },
    { type: 'video', content: {} },
    { type: 'plain_text', content: '"Hola"' },
  ]
  const service = client({ getConversation: { getConversation: { messages: [{ role: 'assistant', rows }, null] } } })
  const { messages } = await getConversation({ input: own, client: service })
  expect(messages).toEqual([
    {
      role: 'assistant',
      rows: [
        { type: 'callout', content: { icon: 'info', title: 'En camino', subtitle: undefined } },
        { type: 'plain_text', content: '"Hola"' },
      ],
    },
  ])
})
