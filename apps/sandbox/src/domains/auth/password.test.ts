import { TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

test.each([
  ['andres', 429, 'too_many_attempts'],
  ['paula', 401, 'password_leaked'],
  ['lucia', 403, 'invalid_grant'],
])('%s can’t enter with a password', async (like, status, error) => {
  const { nationalId } = await sandbox.newPerson(like)
  expect(await sandbox.phone().checkPassword(nationalId, 'Kuvo2025*')).toMatchObject({ status, body: { error } })
})

test('wrong passwords block, and the link of a reset unblocks with a new password', async () => {
  const phone = sandbox.phone()
  const { nationalId, phone: number } = await sandbox.newPerson('carlos')
  for (const _ of [1, 2, 3, 4, 5]) await phone.checkPassword(nationalId, 'wrong')
  expect((await phone.checkPassword(nationalId, 'Kuvo2025*')).body.error).toBe('too_many_attempts')

  const reset =
    'mutation SendPasswordResetWhatsapp($input: ResetPasswordInput!) { resetPassword(input: $input) { initiated } }'
  await phone.query(reset, { input: { nationalIdNumber: nationalId, nationalIdType: 'CC' } })
  const { link } = await sandbox.lastMessage(number)
  const submit = (password: string) =>
    fetch(sandbox.address + link, { method: 'POST', body: new URLSearchParams({ password, confirmation: password }) })
  expect((await submit('weak')).status).toBe(422)
  expect((await submit('Nueva1234*')).status).toBe(200)
  expect((await submit('Otra12345*')).status).toBe(410)
  expect((await phone.checkPassword(nationalId, 'Nueva1234*')).status).toBe(200)
})
