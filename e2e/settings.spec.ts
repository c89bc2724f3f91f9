import type { Page } from '@playwright/test'
import { button, createPerson, expect, expectHome, failFor, heading, logIn, openProfile, test } from './support'

async function openRow(page: Page, row: RegExp) {
  await openProfile(page)
  await page.getByRole('button', { name: row }).click()
}

const choice = (page: Page, name: string) => page.getByRole('switch', { name })

test('whoever switches the fingerprint off comes in by password again', async ({ page }) => {
  const ana = await createPerson('ana')
  await logIn(page, ana, '/', 'Usar mi huella')
  await button(page, 'Usar huella').click()
  await expectHome(page)
  await openRow(page, /^Seguridad/)
  const fingerprint = choice(page, 'Entrar con tu huella')
  await expect(fingerprint).toBeChecked()
  await fingerprint.click()
  await expect(fingerprint).not.toBeChecked()

  // Who changes their mind at the phone's question has changed nothing.
  await fingerprint.click()
  await button(page, 'Cancelar').click()
  await expect(fingerprint).not.toBeChecked()

  await button(page, 'Volver').click()
  await button(page, 'Cerrar sesión').click()
  await expect(page.getByLabel('Tu contraseña')).toBeVisible()
  await expect(button(page, 'Entrar con mi huella')).toBeHidden()
  await page.getByLabel('Tu contraseña').fill(ana.password)
  await button(page, 'Entrar').click()
  await expectHome(page)
})

test('whoever stops the e-mails gets none, also after another login', async ({ page }) => {
  const ana = await createPerson('ana')
  await logIn(page, ana)
  await openRow(page, /^Mensajes de Kuvo/)
  const emails = choice(page, 'Correos')
  const offers = choice(page, 'Ofertas y novedades')
  await failFor(ana, { operation: 'UpdateMarketingPreference', kind: 'error' })
  await offers.click()
  await expect(page.getByText('No pudimos cambiarlo')).toBeVisible()
  await expect(offers).toBeChecked()

  await offers.click()
  await expect(page.getByText('No pudimos cambiarlo')).toBeHidden()
  await emails.click()
  await expect(emails).toHaveAttribute('aria-busy', 'false')
  await button(page, 'Volver').click()
  await button(page, 'Cerrar sesión').click()
  await page.getByLabel('Tu contraseña').fill(ana.password)
  await button(page, 'Entrar').click()

  await openRow(page, /^Mensajes de Kuvo/)
  await expect(emails).not.toBeChecked()
  await expect(offers).not.toBeChecked()
})

test('a legal page that fails can be tried again, and leads back', async ({ page }) => {
  const ana = await createPerson('ana')
  await logIn(page, ana)
  await failFor(ana, { operation: 'GET /web/pp', kind: 'http', status: 503 })
  await openRow(page, /^Política de privacidad/)
  await button(page, 'Intentar de nuevo').click()
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Política de privacidad' })).toBeVisible()
  await button(page, 'Volver').click()
  await expect(button(page, 'Cerrar sesión')).toBeVisible()
})

test('the hint about invitations keeps nobody from the rest of the profile', async ({ page }) => {
  await logIn(page, await createPerson('ana'))
  await expectHome(page)
  await page.evaluate(() => localStorage.removeItem('REFERRALS_HINT_SHOWN'))
  await openProfile(page)
  const hint = page.getByText('Invita a quien quieras')
  await expect(hint).toBeVisible()
  await page.getByRole('button', { name: /^Seguridad/ }).click()
  await expect(heading(page, 'Solo tú entras a tu cuenta')).toBeVisible()
  await expect(hint).toBeHidden()
})
