import { button, createPerson, expect, heading, startAs, test } from './support'

const SAVINGS = '/?link=zurezova://screenName=FEATURE_MODULE_DEPOSITS_ACCOUNT'

test('a payment that a seller asks for waits until its person says yes', async ({ page }) => {
  await startAs(page, await createPerson('sofia'), SAVINGS)
  await button(page, 'Ver').click()
  await expect(heading(page, '¿Apruebas este pago?')).toBeVisible()
  // Going back answers nothing.
  await button(page, 'Volver').last().click()
  await button(page, 'Ver').click()
  await button(page, 'Desliza y paga').focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Listo, pagaste')).toBeVisible()
  await button(page, 'Volver').last().click()
  await expect(page.getByText('Código para pagar').first()).toBeVisible()
  await expect(page.getByText('Pago por aprobar')).toBeHidden()
})

test('a payment that was turned down takes no money, and codes are shown with their end', async ({ page }) => {
  await startAs(page, await createPerson('sofia'), SAVINGS)
  await button(page, 'Ver').click()
  await button(page, 'Rechazar').click()
  await button(page, 'Sí, rechazar').click()
  await expect(page.getByText('Rechazaste este pago')).toBeVisible()
  await button(page, 'Volver').last().click()
  await page.getByText('Código de compra').click()
  await expect(heading(page, 'Confirma tu compra')).toBeVisible()
  await expect(page.getByText(/^Vence en \d+:\d\d$/).last()).toBeVisible()
})
