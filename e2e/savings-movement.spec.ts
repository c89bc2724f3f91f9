import { button, createPerson, expect, expectHome, failFor, heading, mend, startAs, test } from './support'

test('an older movement is found, read at the second try, and its receipt shared as a picture', async ({ page }) => {
  // A browser takes its pictures with a tool that needs what phones lack. They have a tool of their own.
  await page.addInitScript(() => {
    class Segmenter {
      segment = (text: string) => Array.from(text, (segment) => ({ segment }))
    }
    Object.assign(Intl, { Segmenter })
  })
  const sofia = await createPerson('sofia')
  await startAs(page, sofia)
  await page.getByRole('button', { name: /\$ 3\.418\.250/ }).click()
  await button(page, 'Ver más').click()
  await failFor(sofia, { operation: 'getTransactionDetail', kind: 'http', status: 500, times: 'always' })
  await page.getByRole('button', { name: /Inmobiliaria El Roble/ }).click()
  await expect(page.getByText('No pudimos cargar este movimiento')).toBeVisible()
  await mend(sofia)
  await button(page, 'Intentar de nuevo').click()
  await expect(page.getByText('$ 950.000').last()).toBeVisible()

  await button(page, 'Compartir comprobante').click()
  const download = page.waitForEvent('download')
  await button(page, 'Compartir').click()
  expect((await download).suggestedFilename()).toBe('Kuvo.png')
  await button(page, 'Volver').last().click()
  await button(page, 'Volver').last().click()
  await expect(heading(page, 'Movimientos')).toBeVisible()
})

test('a balance hidden on one page is hidden on all', async ({ page }) => {
  await startAs(page, await createPerson('sofia'))
  await page.getByRole('button', { name: /\$ 3\.418\.250/ }).click()
  await button(page, 'Ocultar los valores').click()
  await button(page, 'Detalle').click()
  await expect(page.getByText('Tu plata en la cuenta')).toBeVisible()
  await expect(page.getByText('3.418.250').filter({ visible: true })).toHaveCount(0)
  await button(page, 'Entendido').click()
  await page.getByRole('tab', { name: 'Inicio' }).click()
  await expectHome(page)
  await expect(page.getByRole('button', { name: /Ahorros.*Valor oculto/ })).toBeVisible()
})
