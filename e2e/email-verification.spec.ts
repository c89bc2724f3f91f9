import type { Page } from '@playwright/test'
import { button, codeFor, createPerson, expect, expectHome, failFor, heading, logIn, test, wrongCode } from './support'

const field = (page: Page) => page.getByLabel('Código de 6 números')

/** A link of the app asks for the verification; the home is where it returns to. */
async function openVerification(page: Page, like: string, changes = {}) {
  const person = await createPerson(like, changes)
  const link = 'zurezova://screenName=FEATURE_MODULE_EMAIL_VERIFICATION&referenceId=walk&origin=WALK&legalEntity=SAS'
  await logIn(page, person, `/?link=${encodeURIComponent(link)}`)
  await expect(heading(page, 'Confirmemos tu correo')).toBeVisible()
  return person
}

test('a code that failed to go out goes out at the next try, and the right one leads on', async ({ page }) => {
  const ana = await openVerification(page, 'ana')
  await failFor(ana, { operation: 'StartEmailVerification', kind: 'error' })
  await button(page, 'Recibir código').click()
  await expect(page.getByText('No pudimos enviarte el código')).toBeVisible()
  await button(page, 'Recibir código').click()

  const code = await codeFor(ana.email)
  await field(page).fill(wrongCode(code))
  await expect(page.getByText('Ese código no es')).toBeVisible()
  // What nobody could check stays, and can be sent again as it is.
  await failFor(ana, { operation: 'ValidateEmailVerificationOtp', kind: 'error' })
  await field(page).fill(`Tu código es ${code}.`)
  await expect(page.getByText('No pudimos revisar el código')).toBeVisible()
  await button(page, 'Confirmar correo').click()
  await expectHome(page)
})

test('too many wrong codes end the flow', async ({ page }) => {
  const ana = await openVerification(page, 'ana')
  await button(page, 'Recibir código').click()
  const wrong = wrongCode(await codeFor(ana.email))
  while (!(await heading(page, 'Hagamos una pausa').isVisible())) {
    await field(page).fill(wrong)
    await expect(page.getByText('Ese código no es').or(heading(page, 'Hagamos una pausa'))).toBeVisible()
  }
  await button(page, 'Entendido').click()
  await expectHome(page)
})

test('an old code can be replaced at once', async ({ page }) => {
  const ana = await openVerification(page, 'ana', { codeSeconds: 0 })
  await button(page, 'Recibir código').click()
  const old = await codeFor(ana.email)
  await field(page).fill(old)
  await expect(page.getByText('Ese código ya venció')).toBeVisible()
  await button(page, 'Pedir otro código').click()
  await codeFor(ana.email, old)
  await expect(page.getByText('Pide otro en')).toBeVisible()
})

test('somebody with another address finds support and the way back', async ({ page }) => {
  await openVerification(page, 'ana')
  await button(page, 'Este no es mi correo').click()
  await expect(heading(page, 'Cambiemos tu correo')).toBeVisible()
  await button(page, 'Volver').click()
  await expect(heading(page, 'Confirmemos tu correo')).toBeVisible()
  await button(page, 'Cerrar').click()
  await expectHome(page)
})
