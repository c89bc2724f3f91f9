import type { Page } from '@playwright/test'
import { button, createPerson, expect, failFor, field, heading, type Person, startAs, test } from './support'

// Each goes by the bank's page or waits for its answer.
test.slow()

/** From the savings page to the first step. */
async function openCashIn(page: Page, person: Person) {
  await startAs(page, person)
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await button(page, 'Recibir').click()
}

/** From the ways to the last look before the bank. */
async function chooseBank(page: Page, { amount = '180000', bank = 'Banco de la Sabana' } = {}) {
  await page.getByRole('radio', { name: /Desde tu banco/ }).click()
  await button(page, 'Continuar').last().click()
  await field(page, 'Valor en pesos').fill(amount)
  await button(page, 'Continuar').last().click()
  await page.getByRole('combobox', { name: /Elige tu banco/ }).click()
  await page.getByRole('radio', { name: bank }).click()
  await button(page, 'Continuar').last().click()
  await expect(page.getByText('terminados en')).toBeVisible()
}

const atTheBank = (page: Page, action: string) =>
  page.frameLocator('iframe').getByRole('button', { name: action, exact: true }).click()

test('money comes from another bank, once, also after a lost answer', async ({ page }) => {
  const abril = await createPerson('abril')
  await openCashIn(page, abril)
  await chooseBank(page)
  await failFor(abril, { operation: 'initiatePseDeposit', kind: 'lost' })
  await button(page, 'Ir a mi banco').click()
  await atTheBank(page, 'Aprobar')
  await expect(heading(page, 'Tu plata ya llegó')).toBeVisible()
  await expect(page.getByLabel(/^\$\s180\.000$/).last()).toBeVisible()
  await button(page, 'Ver el detalle').click()
  await expect(page.getByText('Lo que entró a tu cuenta')).toBeVisible()
  await button(page, 'Volver').last().click()

  await expect(page.getByText(/^\$\s180\.000$/).first()).toBeVisible()
  await expect(page.getByText('Banco de la Sabana')).toHaveCount(1)
  // The next one begins anew.
  await button(page, 'Recibir').click()
  await expect(heading(page, '¿Desde dónde traes tu plata?')).toBeVisible()
})

test('whoever’s bank leads nobody back goes on by themselves, and pays no second time without knowing', async ({
  page,
}) => {
  const abril = await createPerson('abril', { transferStatus: 'PENDING' })
  await openCashIn(page, abril)
  await chooseBank(page, { bank: 'Banco Candelaria' })
  await button(page, 'Ir a mi banco').click()
  await atTheBank(page, 'Aprobar')
  await button(page, 'Ya terminé en el banco').click()
  await expect(heading(page, 'Estamos confirmando con tu banco')).toBeVisible()
  await button(page, 'Volver a mi cuenta').click()

  await button(page, 'Recibir').click()
  await chooseBank(page, { bank: 'Banco Candelaria' })
  await button(page, 'Ir a mi banco').click()
  await expect(page.getByText('Ya empezaste una recarga igual')).toBeVisible()
})

test('whoever closes the app at the bank hears on return what became of their money', async ({ page }) => {
  const abril = await createPerson('abril')
  await openCashIn(page, abril)
  await chooseBank(page)
  await button(page, 'Ir a mi banco').click()
  const bank = await page.context().newPage()
  await bank.goto((await page.locator('iframe').getAttribute('src')) ?? '')
  await page.goto('about:blank')
  await bank.getByRole('button', { name: 'Aprobar', exact: true }).click()
  await page.goto('/')
  await expect(page.getByText(/^Llegaron \$\s180\.000 a tus ahorros$/)).toBeVisible({ timeout: 60_000 })
})

test('a code with an amount is there to show', async ({ page }) => {
  await openCashIn(page, await createPerson('sofia'))
  await page.getByRole('radio', { name: /Con un QR/ }).click()
  await button(page, 'Continuar').click()
  await field(page, 'Valor en pesos').fill('50000')
  await button(page, /^Crear QR por/).click()
  await expect(page.getByRole('img', { name: 'Tu código QR' }).first()).toBeVisible()
  await expect(page.getByText(/^\$\s50\.000$/).last()).toBeVisible()
  await expect(button(page, 'Compartir QR')).toBeEnabled()
})

test('without a key there is the way to make one', async ({ page }) => {
  await openCashIn(page, await createPerson('abril'))
  await page.getByRole('radio', { name: /Con un QR/ }).click()
  await button(page, 'Continuar').click()
  await expect(page.getByText('Te falta una llave')).toBeVisible()
  await button(page, 'Crear mi llave').click()
  await expect(page.getByText('Te falta una llave')).toBeHidden()
})
