import type { Page } from '@playwright/test'
import { button, codeForKey, createPerson, expect, failFor, field, heading, startAs, test } from './support'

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
  await expect(page.getByText('Te alcanza para enviar $ 1.281.274')).toBeVisible()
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

test('a scanned code names its owner and its amount', async ({ page }) => {
  await startAs(page, await createPerson('carlos'), CASH_OUT)
  await page.getByRole('button', { name: /^A una llave Bre-B/ }).click()
  await button(page, 'Escanear un código QR').click()
  const code = field(page, 'Texto del código')
  await code.fill('https://kuvo.example')
  await button(page, 'Usar este código').click()
  await expect(page.getByText('Este código no sirve para enviar')).toBeVisible()
  await code.fill(await codeForKey('@camitorres', 38_000))
  await button(page, 'Usar este código').click()
  await expect(page.getByText('Camila Torres Gómez')).toBeVisible()
  await button(page, 'Sí, continuar').click()
  await expect(amount(page)).toHaveValue('38.000')
  await next(page)
  await swipe(page)
  await expect(page.getByText('Tu plata llegó')).toBeVisible()
})

test('somebody at another bank is typed once, and chosen the next time', async ({ page }) => {
  await startAs(page, await createPerson('carlos', { transferStatus: 'PENDING' }), CASH_OUT)
  await page.getByRole('button', { name: /^A otro banco/ }).click()
  await page.getByRole('combobox', { name: 'Elige el banco' }).click()
  await page.getByRole('radio', { name: 'Banco Ribera' }).click()
  await page.getByRole('radio', { name: 'Corriente' }).click()
  await field(page, 'Número de cuenta').fill('1234567890')
  await next(page)
  await field(page, 'Nombre completo').fill('Teresa Ibáñez')
  await field(page, 'Número de documento').fill('41555666')
  await next(page)
  await amount(page).fill('120000')
  await next(page)
  await expect(page.getByText('Banco Ribera', { exact: true }).last()).toBeVisible()
  await swipe(page)
  await expect(page.getByText('Tu plata va en camino')).toBeVisible()
  await button(page, 'Guardar en favoritos').click()
  await field(page, 'Nombre o apodo').fill('Tía Tere')
  await button(page, 'Guardar').click()
  await button(page, 'Listo').click()
  await expect(button(page, 'Está en tus favoritos')).toBeDisabled()
  await button(page, 'Volver').last().click()

  await button(page, 'Enviar').click()
  await field(page, 'Busca a quién le envías').fill('tere')
  await page.getByRole('button', { name: /^Tía Tere/ }).click()
  await expect(page.getByText('Teresa Ibáñez').last()).toBeVisible()
  await amount(page).fill('120000')
  await next(page)
  await swipe(page)
  // The same again, while the first one is on its way, is a second wish.
  await expect(heading(page, 'Este envío va en camino')).toBeVisible()
  await button(page, 'Sí, enviar').click()
  await expect(page.getByText('Tu plata está saliendo')).toBeVisible()
})

test('a pocket pays for what it can, and once for two presses', async ({ page }) => {
  let sent = 0
  page.on('request', (request) => {
    if (request.postData()?.includes('createBreBTransfer')) sent += 1
  })
  await startAs(page, await createPerson('sofia', { transferSeconds: 0 }), CASH_OUT)
  await page.getByRole('button', { name: /^Cami/ }).click()
  await amount(page).fill('700000')
  await page.getByRole('button', { name: /Tienes en ahorros/ }).click()
  await page.getByRole('radio', { name: /Viaje a la costa/ }).click()
  await next(page)
  await expect(heading(page, 'Te faltan $ 102.800')).toBeVisible()
  await button(page, 'Cambiar el valor').click()
  await amount(page).fill('100000')
  await next(page)
  await swipe(page)
  await page.keyboard.press('Enter')
  await expect(page.getByText('Tu plata llegó')).toBeVisible()
  expect(sent).toBe(1)
})
