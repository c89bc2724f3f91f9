import type { Page } from '@playwright/test'
import {
  button,
  createPerson,
  expect,
  expectHome,
  heading,
  logIn,
  logOut,
  type Person,
  sendPhotos,
  test,
} from './support'

test.use({ permissions: ['camera'] })

async function verify(page: Page, person: Person) {
  await logIn(page, person)
  await button(page, 'Activar este celular').click()
  await button(page, 'Empezar').click()
  await sendPhotos(page)
  await button(page, 'Continuar').click()
}

test('after the login the phone becomes the secure device, and the way leads home', async ({ page }) => {
  // The enrolment takes effect at the second check.
  const camila = await createPerson('camila')
  await verify(page, camila)
  await expect(heading(page, /Este celular ya es tu dispositivo seguro/)).toBeVisible()
  await button(page, 'Ir al inicio').click()
  await expectHome(page)

  // It is known from now on: nobody asks again.
  await logOut(page)
  await page.getByLabel('Tu contraseña').fill(camila.password)
  await button(page, 'Entrar').click()
  await expectHome(page)
})

test('a phone that doesn’t become active says so and lets the person go on', async ({ page }) => {
  const jorge = await createPerson('jorge')
  await verify(page, jorge)
  await expect(heading(page, 'Tu celular aún no está activo')).toBeVisible()
  await button(page, 'Revisar otra vez').click()
  await expect(heading(page, 'Tu celular aún no está activo')).toBeVisible()
  await button(page, 'Ir al inicio').click()
  await expectHome(page)
})

test('the enrolment can be skipped', async ({ page }) => {
  const camila = await createPerson('camila')
  await logIn(page, camila)
  await button(page, 'Cerrar').click()
  await expectHome(page)
})
