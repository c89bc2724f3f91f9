import type { Page } from '@playwright/test'
import { button, createPerson, expect, failFor, field, heading, startAs, test } from './support'

const CASH_OUT = '/?link=zurezova://screenName=FEATURE_MODULE_CASH_OUT_METHODS'

const amount = (page: Page) => field(page, 'Enviar plata')
const next = (page: Page) => button(page, 'Continuar').last().click()

/** As a keyboard does it. */
async function swipe(page: Page) {
  await page.getByRole('button', { name: /^Desliza y envía/ }).focus()
  await page.keyboard.press('Enter')
}

test('money reaches another account of ours', async ({ page }) => {
  const [carlos, abril] = await Promise.all([createPerson('carlos'), createPerson('abril')])
  // A link into the middle leads to the beginning.
  await startAs(page, carlos, CASH_OUT.replace('METHODS', 'CONFIRMATION'))
  await page.getByRole('button', { name: /^A otra cuenta Kuvo/ }).click()
  await field(page, 'Número de cuenta').fill(`4${abril.phone}`)
  await next(page)
  await amount(page).fill('2500000')
  await next(page)
  await expect(heading(page, 'Te faltan $ 1.223.600')).toBeVisible()
  await button(page, 'Cambiar el valor').click()
  await amount(page).fill('250000')
  await next(page)
  await expect(page.getByText('Abril Salgado Peña').last()).toBeVisible()
  await swipe(page)
  await expect(page.getByText('Tu plata llegó')).toBeVisible()
  await button(page, 'Volver').last().click()
  await expect(page.getByText('1.035.400').first()).toBeVisible()
  // The next one begins with nobody to send to.
  await button(page, 'Enviar').click()
  await expect(heading(page, '¿A dónde va tu plata?')).toBeVisible()
})

test('whoever loses the answer and closes the app learns what became of the money, which left once', async ({
  page,
}) => {
  const [carlos, abril] = await Promise.all([createPerson('carlos', { transferSeconds: 0 }), createPerson('abril')])
  await startAs(page, carlos, CASH_OUT)
  await page.getByRole('button', { name: /^A otra cuenta Kuvo/ }).click()
  await field(page, 'Número de cuenta').fill(`4${abril.phone}`)
  await next(page)
  await amount(page).fill('50000')
  await next(page)
  await failFor(carlos, { operation: 'createInternalTransfer', kind: 'lost', times: 'always' })
  await swipe(page)
  await expect(page.getByText('Tu plata está saliendo')).toBeVisible()
  await page.goto('/')
  await expect(page.getByText(/^Tu envío de \$\s50\.000 .* llegó$/)).toBeVisible()
})
