import type { Page } from '@playwright/test'
import {
  button,
  changePerson,
  createPerson,
  expect,
  failFor,
  field,
  heading,
  moveOpening,
  openProfile,
  sendPhoto,
  sendPhotos,
  startAs,
  test,
} from './support'

test.use({ permissions: ['camera'] })

const choose = async (page: Page, name: string | RegExp, option: string, search?: string) => {
  await page.getByRole('combobox', { name }).click()
  if (search) await page.keyboard.type(search)
  await page.getByRole('radio', { name: option, exact: true }).click()
}

async function openSavings(page: Page) {
  await openProfile(page)
  await page.getByRole('button', { name: /^Cuenta de ahorros/ }).click()
  await button(page, 'Abrir mi cuenta').click()
}

/** From the benefits to the first step. */
async function begin(page: Page) {
  await expect(heading(page, /^Tu plata gana/)).toBeVisible()
  await expect(page.getByText('Cuota de manejo: cero')).toBeVisible()
  await button(page, 'Abrir mi cuenta').last().click()
  await expect(button(page, 'Empezar')).toBeDisabled()
  await page.getByText('Lee qué hacemos con ellos').click()
  await expect(page.getByText('Tus derechos')).toBeVisible()
  await button(page, 'Acepto').click()
  await button(page, 'Empezar').click()
  await expect(heading(page, 'Tu cuenta es de Kuvo CF')).toBeVisible()
}

async function declare(page: Page) {
  for (const question of ['¿Eres una persona expuesta políticamente?', '¿Un familiar cercano tuyo lo es?']) {
    await page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: 'No' }).click()
  }
  await button(page, 'Continuar').click()
  await expect(heading(page, '¿Pagas impuestos en otro país?')).toBeVisible()
}

const answer = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click()

test('whoever leaves an opening comes back to the same step', async ({ page }) => {
  const vale = await createPerson('valentina', { openingSeconds: 1, identityVerification: 'fails' })
  await startAs(page, vale)
  await openSavings(page)
  await begin(page)
  await button(page, 'Autorizar y seguir').click()
  await button(page, 'Sí, son mis datos').click()
  await button(page, 'Tomar la foto').click()
  await button(page, 'Empezar').click()
  await sendPhoto(page, 'Foto de tu cara')
  await button(page, 'Entendido').click()
  await expect(heading(page, 'No logramos confirmar que eres tú')).toBeVisible()
  await changePerson(vale, { identityVerification: 'passes' })
  await button(page, 'Probar otra vez').click()
  await button(page, 'Empezar').click()
  await sendPhoto(page, 'Foto de tu cara')
  await button(page, 'Continuar').click()
  await declare(page)

  await page.reload()
  await page.getByRole('button', { name: /Termina de abrir tu cuenta/ }).click()
  await expect(heading(page, '¿Pagas impuestos en otro país?')).toBeVisible()
  await answer(page, 'Sí')
  await choose(page, 'País', 'Francia', 'franc')
  await field(page, 'Número de identificación tributaria').fill('12')
  await button(page, 'Continuar').click()
  await expect(heading(page, '¿Cómo se mueve tu plata?')).toBeVisible()
})

test('a passed selfie is no passed document: both are looked at', async ({ page }) => {
  const vale = await createPerson('valentina', { openingSeconds: 1 })
  await startAs(page, vale)
  await openSavings(page)
  await begin(page)
  await moveOpening(vale, { step: 'SOFT_IDENTITY_VERIFICATION' })
  await button(page, 'Autorizar y seguir').click()
  await button(page, 'Tomar la foto').click()
  await button(page, 'Empezar').click()
  await sendPhoto(page, 'Foto de tu cara')
  await button(page, 'Continuar').click()
  await expect(heading(page, '¿Tienes un cargo público importante?')).toBeVisible()

  await moveOpening(vale, { step: 'HARD_IDENTITY_VERIFICATION' })
  for (const no of await page.getByRole('radio', { name: 'No' }).all()) await no.click()
  await button(page, 'Continuar').click()
  await expect(heading(page, 'Ahora, con tu cédula')).toBeVisible()
  await button(page, 'Tomar las fotos').click()
  await button(page, 'Empezar').click()
  await sendPhotos(page)
  await button(page, 'Continuar').click()
  await expect(heading(page, 'Las reglas de tu cuenta')).toBeVisible()
})

test('a newcomer opens an account, and is a saver from then on', async ({ page }) => {
  const vale = await createPerson('valentina', { openingSeconds: 1 })
  await startAs(page, vale)
  await openSavings(page)
  await begin(page)
  // Meanwhile the process has gone on elsewhere: nobody answers one step with another.
  await moveOpening(vale, { step: 'ECONOMIC_PROFILE_COLLECTION' })
  await button(page, 'Autorizar y seguir').click()

  await choose(page, 'Ocupación', 'Independiente')
  await choose(page, 'Actividad económica', 'Cultivo de café', 'cafe')
  await page.getByRole('button', { name: /Lo que entra y lo que sale/ }).click()
  await page.getByLabel('Recibes al mes').fill('2150000')
  await page.getByLabel('Gastas al mes').fill('1400000')
  await button(page, 'Continuar').click()

  // Found, and in another municipality than they had chosen.
  await choose(page, 'Departamento', 'Antioquia')
  await choose(page, 'Municipio', 'Medellín')
  await field(page, 'Dirección').fill('Calle 10 # 43-12')
  await button(page, 'Continuar').click()
  const place = page.getByRole('button', { name: /Bello - Antioquia/ })
  await expect(place).toBeVisible()
  const gap = async () => {
    const [found, typed] = [await place.boundingBox(), await button(page, 'Ninguno: usar la que escribí').boundingBox()]
    return found && typed && typed.y - found.y - found.height
  }
  // The way past the places is found where they end.
  await expect.poll(gap).toBeLessThan(60)
  await place.click()
  await expect(page.getByText('Antioquia - Bello')).toBeVisible()
  await button(page, 'Está bien').click()

  await expect(heading(page, 'Tus datos están bien')).toBeVisible()
  await moveOpening(vale, { step: 'TERMS_AND_CONDITIONS_ACCEPTANCE' })
  await button(page, 'Seguir').click()
  await expect(page.getByText('Cuota de manejo')).toBeVisible()
  await button(page, 'Aceptar y abrir mi cuenta').click()

  await button(page, 'Pedir mi tarjeta').click()
  // One that nobody finds on a map.
  await choose(page, 'Departamento', 'Antioquia')
  await choose(page, 'Municipio', 'Guatapé')
  await field(page, 'Dirección').fill('Vereda La Piedra, casa azul')
  await button(page, 'Continuar').click()
  await button(page, 'Ninguno: usar la que escribí').click()
  await button(page, 'Está bien').click()

  await expect(heading(page, 'Listo, tu cuenta está abierta')).toBeVisible()
  await page.getByRole('checkbox', { name: /novedades/ }).click()
  await button(page, 'Entrar a mi cuenta').click()
  await expect(page.getByRole('button', { name: /Ahorros \$ 0/ })).toBeVisible()
})

test('whoever is refused reads so, and a new opening doesn’t end with the old refusal', async ({ page }) => {
  const dalia = await createPerson('dalia', { openingSeconds: 1, openingListedSeconds: 0 })
  await startAs(page, dalia)
  await openSavings(page)
  await begin(page)
  await moveOpening(dalia, { step: 'PEP_STATUS_DECLARATION' })
  await button(page, 'Autorizar y seguir').click()
  await declare(page)
  await answer(page, 'No')
  await failFor(dalia, { operation: 'updateDepositAccountProcess', kind: 'lost' })
  await button(page, 'Continuar').click()
  await expect(heading(page, 'Esta vez no pudimos abrir tu cuenta')).toBeVisible()

  await changePerson(dalia, { openingListedSeconds: 20 })
  await button(page, 'Empezar otra solicitud').click()
  await begin(page)
})

test('with an offer of credit, a new account is found on the savings page', async ({ page }) => {
  const mateo = await createPerson('mateo')
  await startAs(page, mateo)
  await openSavings(page)
  await begin(page)
  await moveOpening(mateo, { status: 'COMPLETED' })
  await button(page, 'Autorizar y seguir').click()
  await button(page, 'Entrar a mi cuenta').click()
  await expect(heading(page, 'Tu cuenta')).toBeVisible()
  await expect(page.getByText('$ 0').first()).toBeVisible()
  await button(page, 'Volver').click()
  await expect(button(page, 'Cerrar sesión')).toBeVisible()
})
