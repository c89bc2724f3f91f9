import {
  button,
  createPerson,
  expect,
  failFor,
  heading,
  mend,
  messagesTo,
  moveMoney,
  type Page,
  sendPhotos,
  startAs,
  test,
} from './support'

test.use({ permissions: ['camera'] })

const link = (screen: string) => `/?link=${encodeURIComponent(`zurezova://screenName=${screen}`)}`

async function proveIdentity(page: Page) {
  await button(page, 'Empezar').click()
  await sendPhotos(page)
  await button(page, 'Continuar').click()
}

test('a frozen account sends nothing, also when the answer was lost, until its owner opens it', async ({ page }) => {
  const sofia = await createPerson('sofia')
  await startAs(page, sofia)
  await page.getByRole('button', { name: /\$ 3\.418\.250/ }).click()
  await button(page, 'Ajustes de tu cuenta').click()
  await button(page, 'Seguridad').click()
  await button(page, 'Congelar la cuenta').click()
  await failFor(sofia, { operation: 'updateAccountStatus', kind: 'lost' })
  await button(page, 'Congelar mi cuenta').click()
  await expect(page.getByText('Tu cuenta está congelada')).toBeVisible()
  await expect(button(page, 'Enviar')).toBeDisabled()
  const payment = { type: 'BRE_B_PAYMENT_OUT', amount: 10_000, title: 'Camila' }
  expect((await moveMoney(sofia, payment)).status).toBe('REJECTED')

  await button(page, 'Descongelar').click()
  await button(page, 'Descongelar mi cuenta').click()
  await proveIdentity(page)
  await expect(button(page, 'Enviar')).toBeEnabled()
  expect((await moveMoney(sofia, payment)).status).toBe('SUCCEED')
})

test('new limits pass the identity check, hold, and stop what goes beyond them', async ({ page }) => {
  const sofia = await createPerson('sofia')
  await startAs(page, sofia, link('FEATURE_MODULE_DEPOSITS_SETTINGS_SECURITY'))
  await button(page, 'Topes para enviar y comprar').click()
  await button(page, 'Cambiar mis topes').click()
  await page.getByLabel('Al día').first().fill('50000')
  await page.getByLabel('Al día').last().fill('0')
  await button(page, 'Continuar').click()
  await expect(page.getByText('$ 50.000', { exact: true })).toBeVisible()
  await button(page, 'Cambiar algo').click()
  await expect(page.getByLabel('Al día').last()).toHaveValue('')
  await button(page, 'Continuar').click()
  await button(page, 'Confirmar topes').click()
  await proveIdentity(page)
  await expect(heading(page, 'Tus topes cambiaron')).toBeVisible()
  const payment = { type: 'BRE_B_PAYMENT_OUT', title: 'Camila' }
  expect((await moveMoney(sofia, { ...payment, amount: 60_000 })).status).toContain('DAILY')
  expect((await moveMoney(sofia, { ...payment, amount: 40_000 })).status).toBe('SUCCEED')
  await button(page, 'Volver a mi cuenta').click()
  await expect(heading(page, 'Tu cuenta')).toBeVisible()
})

test('the statement that somebody has chosen arrives, at the second try', async ({ page }) => {
  const sofia = await createPerson('sofia')
  await startAs(page, sofia, link('FEATURE_MODULE_DEPOSITS_SETTINGS_DOCS'))
  await button(page, 'Extractos').click()
  await page.getByRole('radio').last().click()
  await expect(button(page, 'Enviar a mi correo')).toBeDisabled()
  await page.getByRole('combobox', { name: 'Mes' }).click()
  await page.getByRole('radio', { name: 'Diciembre' }).click()
  await failFor(sofia, { operation: 'sendDepositsDocumentByEmail', kind: 'error', code: 'BUSY' })
  await button(page, 'Enviar a mi correo').click()
  await expect(page.getByText('No pudimos enviarlo. Inténtalo otra vez.')).toBeVisible()
  await mend(sofia)
  await button(page, 'Enviar a mi correo').click()
  await expect(heading(page, 'Tu documento ya va en camino')).toBeVisible()
  expect((await messagesTo(sofia.email))[0]?.text).toContain('Extracto de tu cuenta de ahorros, diciembre')
  await button(page, 'Volver a mi cuenta').click()
  await expect(heading(page, 'Tu cuenta')).toBeVisible()
})
