/*
 * Runs the axe accessibility checks on the app's main screens, and tests keyboard focus around a
 * menu. Each test brings the page to a state, by clicks or by a link to a screen, and then has axe
 * look at what is shown. Where a screen takes time to appear, the test first waits for something
 * that belongs to it; otherwise axe could pass the screen before it.
 */
import axeCore from 'axe-core'
import { button, createPerson, expect, field, heading, type Page, startAs, test } from './support'

/**
 * For the type checker only: the name is used inside the function that runs in the browser, where
 * axe's source has defined it as a global.
 */
declare const axe: typeof axeCore

/** Nothing here stops a screen reader or a keyboard, or is too pale. What still fades in is looked at again. */
const expectWithinReach = (page: Page) =>
  expect(async () => {
    // The script is put in anew at each try, since a page that has loaded again in the meantime no
    // longer has it.
    await page.evaluate(axeCore.source)
    const findings = await page.evaluate(async () => {
      // Initials, counts and short months stand for what a button's name says in full.
      const { violations } = await axe.run({ rules: { 'label-content-name-mismatch': { enabled: false } } })
      // Only plain data comes back from the browser, so each finding becomes one text: the rule,
      // then the element's HTML. Compared with an empty list, a failure shows by itself what has
      // to be mended.
      return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
    })
    expect(findings).toEqual([])
  }).toPass({ timeout: 30_000 })

/**
 * Opens the app again with the link as one encoded query value. This is a full page load, so
 * whatever was open before is gone.
 */
const follow = (page: Page, screenName: string) =>
  page.goto(`/?link=${encodeURIComponent(`zurezova://screenName=${screenName}`)}`)

test('the way in is open to whoever doesn’t see it', async ({ page }) => {
  await page.goto('/')
  await button(page, 'Ya tengo cuenta').click()
  await field(page, 'Número de cédula').fill('12')
  await button(page, 'Continuar').click()
  await expectWithinReach(page)
})

test('credit and a sheet are open to whoever doesn’t see them', async ({ page }) => {
  await startAs(page, await createPerson('carlos', { savingsStage: 'ACTIVE' }))
  await expect(button(page, 'Tu perfil')).toBeVisible()
  await expectWithinReach(page)
  await page.getByRole('tab', { name: 'Créditos' }).click()
  await expectWithinReach(page)
  await follow(page, 'FEATURE_MODULE_DEPOSITS_CREATE_POCKET_CATEGORY')
  // The sheet has to be there before axe looks, or the credit screen behind it would be checked a
  // second time.
  await expect(page.getByRole('dialog', { name: 'Separa tu plata' })).toBeVisible()
  await expectWithinReach(page)
})

test('shop and cart are open to whoever doesn’t see them', async ({ page }) => {
  await startAs(page, await createPerson('carlos'))
  // The cart's tab is matched by its beginning only, so its name may go on after that word.
  for (const tab of ['Tienda', /^Carrito/]) {
    await page.getByRole('tab', { name: tab }).click()
    await expect(page.getByRole('heading').first()).toBeVisible()
    await expectWithinReach(page)
  }
})

test('savings are open to whoever doesn’t see them', async ({ page }) => {
  await startAs(page, await createPerson('sofia'))
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await expectWithinReach(page)
  await follow(page, 'FEATURE_MODULE_DEPOSITS_YIELDS_DETAILS')
  // The page loads anew here, and a pressed button is the sign that the details have arrived.
  await expect(page.getByRole('button', { pressed: true })).toBeVisible()
  await expectWithinReach(page)
})

test('the choices before a search are open to whoever doesn’t see them', async ({ page }) => {
  await startAs(page, await createPerson('marcela'))
  await button(page, 'Filtros').click()
  await page.getByRole('radio', { name: 'Productos' }).click()
  await expectWithinReach(page)
})

test('the keyboard goes into a menu over a card, and back to its button', async ({ page }) => {
  await startAs(page, await createPerson('sofia'))
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await page.getByRole('tab', { name: 'Tarjetas' }).click()
  await page.getByRole('button', { name: /4821/ }).click()
  await button(page, 'Ajustes').click()
  const menu = page.getByRole('dialog', { name: 'Ajustes de tu tarjeta' })
  // An open menu takes the focus itself, so that the keyboard and a screen reader begin inside it.
  await expect(menu).toBeFocused()
  await expectWithinReach(page)
  // The button behind the menu is hidden from assistive technology, and a search by role would not
  // find it without includeHidden.
  const behind = page.getByRole('button', { name: 'Congelar', exact: true, includeHidden: true })
  // Tries to pull the focus out of the menu by script. The menu must still have it afterwards, or
  // keys would work on the card behind.
  await behind.evaluate((place) => place.focus())
  await expect(menu).toBeFocused()
  await page.keyboard.press('Escape')
  // After Escape the focus returns to the button that opened the menu, so that a keyboard user
  // goes on from the same place.
  await expect(button(page, 'Ajustes')).toBeFocused()
})

test('what is long to read on the smallest phone is open to a keyboard too', async ({ page }) => {
  // Each of these pages is a start of the app.
  test.slow()
  // On so small a screen long texts have to scroll, and axe reports a scrolling part that the
  // keyboard can't reach.
  await page.setViewportSize({ width: 320, height: 568 })
  await startAs(page, await createPerson('carlos', { savingsStage: 'ACTIVE' }))
  for (const [screenName, title] of [
    ['FEATURE_MODULE_BILL_PAYMENTS', 'Recarga hoy, paga después'],
    ['FEATURE_MODULE_DEPOSITS_SETTINGS_CLOSE_ACCOUNT', 'Antes de cerrar tu cuenta'],
    ['FEATURE_JOURNEY_ORIGINATIONS', 'Pide tu cupo'],
  ] as const) {
    // Each link starts the app anew, so the title is awaited before the check, which would
    // otherwise judge the loading page.
    await follow(page, screenName)
    await expect(heading(page, title)).toBeVisible()
    await expectWithinReach(page)
  }
})
