import type { Page } from '@playwright/test'
import { button, createPerson, expect, expectHome, heading, logIn, startAs, test } from './support'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })

test.describe('the first login on a phone', () => {
  test.use({ isOnboarded: false })

  test('introduces the app once, and then opens what the link asked for', async ({ page }) => {
    const carlos = await createPerson('carlos')
    await logIn(page, carlos, '/?link=zurezova://screenName=FEATURE_MODULE_DOCUMENTS_MONTHLY_STATEMENTS')
    await button(page, 'Ver cómo funciona').click()
    await button(page, 'Siguiente').click()
    await button(page, 'Siguiente').click()
    await expect(heading(page, /^Extractos/)).toBeHidden()
    await button(page, 'Empezar').click()

    await expect(heading(page, /^Extractos/)).toBeVisible()
    await button(page, 'Volver').click()
    await expectHome(page)
    await page.goto('/')
    await expectHome(page)
  })
})

test('a client goes through the tabs and back, and the shop begins anew after a page of it', async ({ page }) => {
  await startAs(page, await createPerson('carlos'))
  await expectHome(page)
  await button(page, 'Favoritos').click()
  await expect(heading(page, 'Tus favoritos')).toBeVisible()
  // Nothing lies over it.
  await button(page, 'Explorar productos').click({ trial: true })
  await tab(page, 'Tienda').click()
  await expect(heading(page, 'Compra con calma')).toBeVisible()

  await tab(page, 'Carrito').click()
  await expect(heading(page, 'Tu carrito')).toBeVisible()
  await button(page, 'Volver').click()
  await tab(page, 'Créditos').click()
  await expect(page.getByText('Usaste').last()).toBeVisible()
  await tab(page, 'Inicio').click()
  await expectHome(page)
})

test('a season leaves the home when its time is over', async ({ page }) => {
  await page.clock.install()
  await startAs(page, await createPerson('carlos', { season: 'ENDING' }))
  await expectHome(page)
  await expect(page.getByText('Semana del hogar')).toBeVisible()
  await page.clock.fastForward(60_000)
  await expect(page.getByText('Semana del hogar')).toBeHidden()
})
