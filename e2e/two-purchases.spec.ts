import type { Page } from '@playwright/test'
import { button, createPerson, expect, expectHome, heading, startAs, test } from './support'

// A long road, with the bank's page in between.
test.slow()

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).first()
const available = (page: Page, amount: string) => page.getByLabel(amount).filter({ visible: true })

/** From the search to the ways to pay for one lamp of $ 219.000. */
async function chooseLamp(page: Page) {
  await tab(page, 'Tienda').click()
  await button(page, '¿Qué necesitas hoy?').filter({ visible: true }).click()
  await page.keyboard.type('lámpara')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: /^Lámpara de pie/ }).click()
  await button(page, 'Agregar al carrito').click()
  await expect(button(page, 'Agregado')).toBeVisible()
  await button(page, 'Ver el carrito').last().click()
  await button(page, 'Continuar con 1 producto').click()
  await button(page, 'Elegir cómo pagar').click()
  await expect(heading(page, '¿Cómo la pagas?')).toBeVisible()
}

test('the same is bought twice in a day, in instalments and at a bank that answers while the app is closed', async ({
  page,
}) => {
  await startAs(page, await createPerson('marta', { hasLoans: false }))
  await expectHome(page)
  await chooseLamp(page)
  await page.getByRole('button', { name: /Tu cupo/ }).click()
  await page.getByRole('button', { name: /^3 cuotas/ }).click()
  await button(page, 'Comprar por $ 219.000').dblclick()
  await expect(heading(page, 'Listo, ya es tuyo')).toBeVisible()
  await button(page, 'Volver al inicio').click()
  await expect(available(page, '$ 4.781.000')).toBeVisible()

  await chooseLamp(page)
  await page.getByRole('button', { name: /Tu banco, con PSE/ }).click()
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Aprobar el pago' })).toBeVisible()
  const bank = page.frames().find((frame) => frame.url().includes('/pse/'))
  const elsewhere = await page.context().newPage()
  await elsewhere.goto(bank?.url() ?? '')
  // Closed, the app can't hear of it and be gone before anybody reads the news.
  await page.goto('about:blank')
  await button(elsewhere, 'Aprobar el pago').click()
  await expect(button(elsewhere, 'Aprobar el pago')).toHaveCount(0)
  await elsewhere.close()

  await page.goto('/')
  await expect(page.getByText(/^Tu compra quedó hecha/)).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Carrito', exact: true })).toBeVisible()
  await expect(available(page, '$ 4.781.000')).toBeVisible()
  await button(page, 'Compras').click()
  await expect(page.getByText('Casa Lluvia')).toHaveCount(2)
  await expect(page.getByText('Pagaste')).toHaveCount(1)
  await expect(page.getByText('Te falta')).toHaveCount(1)
  await button(page, 'Volver').last().click()
  await tab(page, 'Créditos').click()
  await expect(available(page, '$ 4.781.000')).toBeVisible()
  await tab(page, 'Movimientos').click()
  await expect(page.getByRole('button', { name: /Casa Lluvia.*219\.000/ })).toHaveCount(2)
})
