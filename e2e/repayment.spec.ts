import type { Page } from '@playwright/test'
import {
  button,
  createPerson,
  expect,
  failFor,
  heading,
  linkFor,
  logOut,
  openBank,
  type Person,
  pressElsewhere,
  startAs,
  test,
} from './support'

// Long roads, with a login and another page each.
test.slow()

const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click()
const goOn = (page: Page) => button(page, 'Continuar').click()

/** To the credits, where the card with the next payment stands. */
async function openCredits(page: Page, person: Person) {
  await startAs(page, person)
  await page.getByRole('tab', { name: 'Créditos' }).click()
}

/** From the card to the ways to pay, with an amount of one's own. */
async function payAmount(page: Page, amount: string) {
  await button(page, 'Pagar').click()
  await choose(page, /Otro valor/)
  await page.getByLabel('Escribe el valor').fill(amount)
  await goOn(page)
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await expect(heading(page, '¿Cómo quieres pagar?')).toBeVisible()
}

/** At a shop's counter, or on the phone with the wallet: what the last message asks for. */
const answer = async (page: Page, person: Person, action: string) =>
  pressElsewhere(page, await linkFor(person.phone), action)

const overdue = (page: Page) => page.getByText(/^\$\s171\.886$/)

test('a bank’s payment arrives once, also after a lost answer, and the debt is smaller', async ({ page }) => {
  const ana = await createPerson('ana')
  await openCredits(page, ana)
  await expect(overdue(page)).toBeVisible()
  await payAmount(page, '$ 50.000,00')
  await failFor(ana, { operation: 'createPSETransaction', kind: 'lost' })
  await (await openBank(page)).getByRole('button', { name: 'Pagar', exact: true }).click()
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
  await expect(page.getByText('A dónde fue')).toBeVisible()
  await button(page, 'Volver').click()

  await expect(page.getByText(/^\$\s121\.886$/)).toBeVisible()
  await page.getByRole('tab', { name: 'Pagos' }).click()
  await expect(page.getByRole('button', { name: /\$\s50\.000/ })).toHaveCount(1)
})

test('a bank’s page that was closed opens again for the same payment; a refused one can be tried anew', async ({
  page,
}) => {
  const ana = await createPerson('ana')
  await openCredits(page, ana)
  await payAmount(page, '50000')
  await (await openBank(page)).getByRole('button', { name: 'Volver sin pagar' }).click()
  await expect(heading(page, 'Esperamos la confirmación')).toBeVisible()
  await button(page, 'Entendido').click()

  await payAmount(page, '50000')
  await choose(page, /Desde tu banco/)
  await goOn(page)
  await button(page, 'Sí, pagar ahora').click()
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Rechazar el pago' }).click()
  await expect(heading(page, 'Este pago no se hizo')).toBeVisible()
  await button(page, 'Volver').click()
  await expect(overdue(page)).toBeVisible()
})

test('a PIN is still there after a logout, and the shop’s payment shows by itself', async ({ page }) => {
  const ana = await createPerson('ana')
  await openCredits(page, ana)
  await payAmount(page, '50000')
  await choose(page, /En efectivo/)
  await goOn(page)
  await expect(page.getByText('PIN de pago')).toBeVisible()
  await button(page, 'Listo').click()
  await page.getByRole('tab', { name: 'Inicio' }).click()
  await logOut(page)
  await page.getByLabel('Tu contraseña').fill(ana.password)
  await button(page, 'Entrar').click()
  await button(page, 'Ahora no').click()

  await page.getByRole('tab', { name: 'Créditos' }).click()
  await button(page, 'Pagar').click()
  await expect(heading(page, 'Tienes un PIN por pagar')).toBeVisible()
  await page.getByRole('button', { name: /\$\s50\.000/ }).click()
  await answer(page, ana, 'Pagar')
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
})

test('a wallet is linked on the way to a payment, and pays it', async ({ page }) => {
  const ana = await createPerson('ana')
  await openCredits(page, ana)
  await payAmount(page, '50000')
  await choose(page, /Con Nequi/)
  await goOn(page)
  await button(page, 'Conectar mi Nequi').click()
  await expect(page.getByText('¿Con este celular abres tu Nequi?')).toBeVisible()
  await button(page, 'Conectar mi Nequi').click()
  await expect(page.getByText('Te esperamos aquí')).toBeVisible()
  await answer(page, ana, 'Aceptar')
  await button(page, 'Seguir con mi pago').click()

  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await expect(page.getByText('Estamos confirmando tu pago')).toBeVisible()
  await answer(page, ana, 'Pagar')
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
})
