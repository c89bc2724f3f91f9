import type { Page } from '@playwright/test'
import {
  button,
  changePerson,
  expect,
  expectHome,
  field,
  heading,
  introduceStranger,
  moveParcels,
  newStranger,
  playAs,
  rememberOnPhone,
  type Stranger,
  sendPhotos,
  test,
  writeAddress,
  writeDate,
} from './support'

test.use({ permissions: ['camera'] })
// One road through every room.
test.describe.configure({ timeout: 300_000 })

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).first()
const back = (page: Page) => button(page, 'Volver').last().click()
const amount = (page: Page, text: string) => page.getByLabel(text).filter({ visible: true }).first()

/** From the search to a cart with one pair of shoes in the size that was searched for. */
async function fillCart(page: Page) {
  await tab(page, 'Tienda').click()
  await button(page, '¿Qué necesitas hoy?').click()
  await page.keyboard.type('zapatos')
  await page.keyboard.press('Enter')
  await button(page, 'Todos los filtros').click()
  await tab(page, 'Talla').click()
  await page.getByRole('checkbox', { name: '39' }).click()
  await expect(button(page, 'Ver 49 productos')).toBeHidden()
  await button(page, /^Ver \d+ productos?$/).click()
  await page.getByRole('button', { name: /^Mocasines Brisa/ }).click()
  await expect(page.getByRole('radio', { name: '39' })).toBeChecked()
  await button(page, 'Agregar al carrito').click()
  await expect(button(page, 'Agregado')).toBeVisible()
  await button(page, 'Ver el carrito').last().click()
  await expect(page.getByText('Mocasines Brisa, 39').last()).toBeVisible()
  await expect(page.getByText(/está en tu carrito/)).toBeHidden()
}

async function signUp(page: Page, marta: Stranger) {
  await field(page, 'Número de celular').fill(marta.phone)
  await button(page, 'Recibir código').click()
  await introduceStranger(page, marta)
  await button(page, 'Sí, son mis datos').click()
  await field(page, 'Tu contraseña').fill('Sol-y-luna-7')
  await field(page, 'Escríbela otra vez').fill('Sol-y-luna-7')
  await button(page, 'Crear mi cuenta').click()
}

async function askForCredit(page: Page, wanted: string) {
  await page.getByRole('checkbox', { name: /^Autorizo que Kuvo/ }).click()
  await button(page, 'Pedir mi cupo').last().click()
  await page.getByRole('radio', { name: 'Femenino' }).click()
  await writeDate(page, 'Fecha de nacimiento', ['29', '2', '1996'])
  await button(page, 'Continuar').click()
  await writeDate(page, 'Fecha de expedición', ['10', '3', '2014'])
  await button(page, 'Continuar').click()
  await button(page, 'Está bien').click()
  await expect(heading(page, 'Muéstranos que eres tú')).toBeVisible()
  await button(page, 'Empezar').click()
  await button(page, 'Empezar').click()
  await sendPhotos(page)
  await expect(heading(page, 'Eres tú')).toBeVisible()
  await button(page, 'Continuar').click()
  await page.getByLabel('Tu cupo').fill(wanted)
  await button(page, 'Continuar').click()
  await button(page, 'Activar mi cupo').click()
}

/** Their first instalment, from the bank. */
async function payInstalment(page: Page, instalment: string) {
  await tab(page, 'Créditos').click()
  await button(page, 'Ver opciones').click()
  await button(page, 'Pagar algo de una vez').click()
  await page.getByRole('radio', { name: /Otro valor/ }).click()
  await page.getByLabel('Escribe el valor').fill(instalment)
  await button(page, 'Continuar').click()
  await page.getByRole('radio', { name: /Desde tu banco/ }).click()
  await button(page, 'Continuar').click()
  await page.getByText('Elige tu banco').click()
  await page.getByText('Banco Ribera').click()
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Pagar', exact: true }).click()
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
}

test('a stranger becomes a customer: every room knows what was done in the one before', async ({ page }) => {
  const marta = newStranger()
  await playAs(page, marta)
  await rememberOnPhone(page, 'GUEST_ONBOARDED')
  await page.goto('/')
  await button(page, 'Explorar sin registrarme').click()
  await button(page, 'Explorar').click()
  await fillCart(page)
  await expect(page.getByText('$ 179.900').last()).toBeVisible()
  await button(page, 'Continuar con 1 producto').click()
  await button(page, 'Crear cuenta').click()
  await signUp(page, marta)
  await expect(heading(page, 'Tu carrito')).toBeVisible()
  await changePerson(marta, {
    creditDecisionSeconds: 1,
    challenges: [{ strategy: 'CHOICE', status: 'IN_PROGRESS', goal: 'PAY_IN_APP' }],
  })

  await button(page, 'Continuar con 1 producto').click()
  await button(page, 'Agregar dirección').click()
  await expect(page.getByText(/Agrega tu primera dirección/)).toBeVisible()
  await button(page, 'Agregar dirección').last().click()
  await writeAddress(page)
  await button(page, 'Enviar aquí').click()
  await expect(page.getByText('Medellín, Antioquia').filter({ visible: true })).toBeVisible()

  // What the shop showed in instalments needs a credit: the way to it stands where they pay, and leads back.
  await button(page, 'Elegir cómo pagar').click()
  await button(page, 'Pedir mi cupo').click()
  await askForCredit(page, '1000000')
  await expect(page.getByText('Mocasines Brisa, 39').last()).toBeVisible()
  await expect(amount(page, '$ 161.900')).toBeVisible()
  await button(page, 'Elegir cómo pagar').click()
  await button(page, /Tu cupo.*1\.000\.000/).click()
  await page.getByRole('button', { name: /^3 cuotas/ }).click()
  await button(page, /^Comprar por \$ 161\.900/).click()
  await button(page, 'Ver mi compra').click()
  await expect(page.getByText('Pedido confirmado').last()).toBeVisible()
  await back(page)
  await expectHome(page)
  await expect(amount(page, '$ 838.100')).toBeVisible()

  await moveParcels(marta, 'SHIPPED')
  await button(page, 'Compras').click()
  await expect(page.getByRole('button', { name: /Tu pedido va en camino/ }).first()).toBeVisible()
  await back(page)

  await payInstalment(page, '53967')
  await back(page)
  await tab(page, 'Inicio').click()
  await expect(amount(page, '$ 892.067')).toBeVisible()

  await page.getByRole('button', { name: /^(Elegir|Elige)/ }).click()
  await page.getByRole('radio', { name: /50\.000 de descuento/ }).click()
  await button(page, 'Elegir este premio').click()
  await button(page, 'Sí, lo quiero').click()
  await expect(heading(page, /Tienes .*50\.000 de descuento/)).toBeVisible()
})
