import type { Page } from '@playwright/test'
import { beginPurchase, button, createPerson, expect, heading, offer, startAs, test } from './support'

const SAVINGS_LINK = 'zurezova://screenName=FEATURE_MODULE_DEPOSITS_ACCOUNT'
const SAVINGS = `/?link=${SAVINGS_LINK}`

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

/** Somebody taps a message on their phone, and is back in the app where its link leads. */
async function tapMessage(page: Page, person: { id: string }, url: string) {
  await offer(person, { 'engagement/messages': [{ id: crypto.randomUUID(), type: 'push', title: 'Kuvo', url }] })
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
}

test('a saver who approves a payment in the middle of a purchase comes back to their bank’s page', async ({ page }) => {
  const sofia = await createPerson('sofia')
  const processId = await beginPurchase(sofia, { amount: 90_000 })
  const purchase = `zurezova://screenName=FEATURE_JOURNEY_CHECKOUT_MAIN&processId=${processId}`
  await startAs(page, sofia, `/?link=${encodeURIComponent(purchase)}`)
  await page.getByRole('button', { name: /Tu banco, con PSE/ }).click()
  const approve = page.frameLocator('iframe').getByRole('button', { name: 'Aprobar el pago' })
  await expect(approve).toBeVisible()

  await tapMessage(page, sofia, SAVINGS_LINK)
  await button(page, 'Ver').filter({ visible: true }).click()
  await expect(heading(page, '¿Apruebas este pago?')).toBeVisible()
  await button(page, 'Desliza y paga').focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Listo, pagaste')).toBeVisible()
  await button(page, 'Volver').filter({ visible: true }).last().click()
  await expect(page.getByText('Código para pagar').filter({ visible: true }).first()).toBeVisible()
  await button(page, 'Volver').filter({ visible: true }).first().click()
  await approve.click()
  await expect(heading(page, 'Listo, ya es tuyo')).toBeVisible()
})
