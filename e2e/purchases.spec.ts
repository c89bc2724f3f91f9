import type { Page } from '@playwright/test'
import { button, createPerson, expect, failFor, heading, mend, messagesTo, type Person, startAs, test } from './support'

// Long roads, with a login and another page each.
test.slow()

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).first()
const movement = (page: Page, text: string) => page.getByRole('button').filter({ hasText: text })

async function openMovements(page: Page, person: Person) {
  await startAs(page, person)
  await tab(page, 'Créditos').click()
  await tab(page, 'Movimientos').click()
}

test('of many movements the payments, more on demand, and one of them from near', async ({ page }) => {
  const hector = await createPerson('hector')
  await failFor(hector, { operation: 'getLendingTransactions', kind: 'error', times: 2 })
  await openMovements(page, hector)
  await expect(page.getByText('No pudimos cargar tus movimientos')).toBeVisible()
  await button(page, 'Intentar de nuevo').click()

  await button(page, 'Pagos').click()
  await expect(movement(page, 'Tu pago')).toHaveCount(10)
  await button(page, 'Ver más').click()
  await expect(movement(page, 'Tu pago')).toHaveCount(20)
  await button(page, 'Compras').click()
  await expect(movement(page, 'Tu pago')).toHaveCount(0)
  await movement(page, 'Casa Lluvia').click()
  await expect(heading(page, 'Casa Lluvia')).toBeVisible()
  await expect(page.getByText('Pagada').last()).toBeVisible()
})

test('one purchase is paid off to the last cent, and no other', async ({ page }) => {
  const pilar = await createPerson('pilar')
  await openMovements(page, pilar)
  await movement(page, 'Casa Lluvia').click()
  await button(page, 'Pagar esta compra').click()
  await button(page, 'Escoger cuánto pagar').click()
  await button(page, 'Pagar todo').click()
  await button(page, 'Continuar').click()
  await page.getByRole('radio', { name: /Desde tu banco/ }).click()
  await button(page, 'Continuar').last().click()
  await expect(page.getByText('Casa Lluvia').last()).toBeVisible()
  await page.getByText('Elige tu banco').click()
  await page.getByText('Banco Ribera').click()
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await failFor(pilar, { operation: 'getBnplTransaction', kind: 'error', times: 'always' })
  await page.frameLocator('iframe').getByRole('button', { name: 'Pagar', exact: true }).click()
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
  await button(page, 'Volver').last().click()

  await expect(page.getByText(/No pudimos actualizar tu compra/)).toBeVisible()
  await mend(pilar)
  await button(page, 'Actualizar').click()
  await expect(page.getByText('Pagada').last()).toBeVisible()
  await expect(button(page, 'Pagar esta compra')).toHaveCount(0)
})

test('a certificate arrives by e-mail, and a statement can be read and taken along', async ({ page }) => {
  const teresa = await createPerson('teresa')
  await startAs(page, teresa, '/?link=zurezova://screenName=FEATURE_MODULE_DOCUMENTS')
  await button(page, 'Certificados de tus compras').click()
  const request = button(page, 'Pedir el certificado de Casa Lluvia')
  await request.click()
  await expect(page.getByText('Te enviamos el certificado a')).toBeVisible()
  await expect(request).toBeDisabled()
  expect((await messagesTo(teresa.email))[0]?.text).toContain('Casa Lluvia')
  await button(page, 'Volver').last().click()

  await button(page, 'Extractos de tu cupo').click()
  await failFor(teresa, { operation: 'getStatementSignedUrl', kind: 'error', times: 'always' })
  await page
    .getByRole('button', { name: /^\d+ de / })
    .first()
    .click()
  await expect(page.getByText('No pudimos mostrar tu extracto')).toBeVisible()
  await mend(teresa)
  await button(page, 'Intentar de nuevo').click()
  await expect(page.locator('iframe')).toHaveAttribute('src', /^blob:/)
  const download = page.waitForEvent('download')
  await button(page, 'Descargar el extracto').click()
  expect((await download).suggestedFilename()).toMatch(/^Extracto Kuvo .+\.pdf$/)
})
