import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { fakeServer } from '@kuvo/util-fake-server'
import { getClientAccountData, patchClientAccount, postEmailValidation } from './accounts'

const server = fakeServer()
const report = jest.spyOn(AppSessionMonitor, 'captureException')
jest.spyOn(console, 'warn').mockImplementation(() => {})

test('the account at the shop: nothing when it fails, and an e-mail that can’t be checked passes', async () => {
  const account = '/client-account/v1/clients/ana/account'
  const active = { status: { value: 'ACTIVE' } }
  server.rest('GET', account, active)
  server.rest('PATCH', account, ({ body }) => ({ ...active, ...body }))
  expect(await getClientAccountData({ clientId: 'ana' })).toEqual(active)
  expect(await patchClientAccount({ userId: 'ana', email: 'a@b.co' })).toEqual({ ...active, email: 'a@b.co' })
  for (const method of ['GET', 'PATCH']) server.rest(method, account, () => server.status(500))
  server.rest('POST', '/client-status/clients/email-validations', () => server.status(500))
  expect(await getClientAccountData({ clientId: 'ana' })).toBeUndefined()
  expect(await patchClientAccount({ userId: 'ana', email: 'a@b.co' })).toBeUndefined()
  expect(await postEmailValidation({ email: 'a@b.co' })).toEqual({ email: { isValid: true, isUsed: false } })
  expect(report).not.toHaveBeenCalled()
})
