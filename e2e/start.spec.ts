import type { Route } from '@playwright/test'
import { countEvaluated } from '../scripts/evaluated.ts'
import { expect, test } from './support'

test('a newcomer turns through the promises and looks around without an account', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.goto('/')
  const mark = (position: number) => page.getByRole('button', { name: `Ver ${position} de 5` })
  await mark(5).click()
  await expect(mark(5)).toHaveAttribute('aria-current', 'true')

  // To the left, and past the last one to the first.
  await page.mouse.move(300, 300)
  await page.mouse.down()
  await page.mouse.move(100, 300, { steps: 8 })
  await page.mouse.up()
  await expect(mark(1)).toHaveAttribute('aria-current', 'true')

  await page.getByRole('button', { name: 'Explorar sin registrarme' }).click()
  await page.getByRole('button', { name: 'Explorar', exact: true }).click()
  await expect(page.getByText('Mira la tienda con calma')).toBeVisible()
})

test('a swipe turns the page also when the carousel learns to move in the middle of it', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  const code = /\/Carousel[-.][^/]*$/
  const request = new Promise<Route>((hold) => void page.route(code, hold))
  await page.goto('/')
  const held = await request

  await page.mouse.move(300, 300)
  await page.mouse.down()
  const arrival = page.waitForResponse(code)
  await held.continue()
  await (await arrival).finished()
  await page.mouse.move(100, 300, { steps: 8 })
  await page.mouse.up()
  await expect(page.getByRole('button', { name: 'Ver 2 de 5' })).toHaveAttribute('aria-current', 'true')
})

test('the keyboard stays in an open sheet, and Escape leads back to where it came from', async ({ page }) => {
  await page.goto('/')
  const opener = page.getByRole('button', { name: 'Explorar sin registrarme' })
  await opener.press('Enter')
  for (const key of ['Tab', 'Tab', 'Tab', 'Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab']) {
    await expect(page.locator('[role=dialog]:focus-within')).toBeVisible()
    await page.keyboard.press(key)
  }
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})

test('no feature’s code runs before the first screen', async ({ page }) => {
  test.skip(Boolean(process.env.KUVO_WEB), 'a development server evaluates whole libraries')
  // What waits for the first screen goes on waiting, so that a busy machine doesn't count it.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0
  })
  const stop = await countEvaluated(page, 'dist/web')
  await page.goto('/')
  await expect(page.getByRole('button', { name: 'Ya tengo cuenta' })).toBeVisible()
  const { modules } = await stop()
  // The start screen itself lives in the identity journey, and the store needs each feature's reducer.
  const features = modules.filter((file) =>
    /\/(shared-)?feature-(?!(main|ota-updates|module-auth|journey-identity)\/)(?!.*\/src\/state\/)/.test(file),
  )
  expect(modules.some((file) => file.includes('feature-journey-identity'))).toBe(true)
  expect(features).toEqual([])
})
