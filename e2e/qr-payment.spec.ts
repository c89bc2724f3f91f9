import type { Page } from '@playwright/test'
import { button, codeAtTill, createPerson, expect, expectHome, heading, sentTo, startAs, test } from './support'

async function scan(page: Page, text: string) {
  await page.getByLabel('Texto del código').fill(text)
  await button(page, 'Usar este código').click()
}

test('a saver pays at a till by its code, and is back at their home', async ({ page }) => {
  const sofia = await createPerson('sofia')
  await startAs(page, sofia)
  await button(page, 'Pagar con código QR').click()
  await button(page, 'Escanear un código').click()
  await scan(page, await codeAtTill(page, /^Pagar/))

  await expect(heading(page, '¿Cómo la pagas?')).toBeVisible()
  await page.getByRole('button', { name: /Tu banco, con PSE/ }).click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Aprobar el pago' }).click()
  await expect(heading(page, 'Listo, ya es tuyo')).toBeVisible()
  await button(page, 'Volver al inicio').click()
  await expectHome(page)
  await expect(button(page, 'Pagar con código QR')).toBeEnabled()
})

test('whoever scans something else reads what it is, tries again, and nobody keeps what stood there', async ({
  page,
}) => {
  const sofia = await createPerson('sofia')
  await startAs(page, sofia)
  await button(page, 'Pagar con código QR').click()
  await button(page, 'Escanear un código').click()
  const menu = await codeAtTill(page, 'No es de pago')
  await scan(page, menu)
  await expect(heading(page, 'Este código no es de pago')).toBeVisible()
  await button(page, 'Escanear de nuevo').click()
  await scan(page, await codeAtTill(page, 'Vencido'))
  await expect(heading(page, 'Este código ya no sirve')).toBeVisible()
  await button(page, 'Escanear de nuevo').click()
  await scan(page, await codeAtTill(page, /^Pagar/))
  await expect(heading(page, '¿Cómo la pagas?')).toBeVisible()

  const recorded = JSON.stringify(await sentTo('session-recording', sofia))
  expect(recorded).toContain('SubmitQrPayload')
  expect(recorded).not.toContain(menu)
})
