import type { Page } from '@playwright/test'
import {
  button,
  changePerson,
  codeFor,
  expect,
  expectHome,
  heading,
  moveParcels,
  playAs,
  rememberOnPhone,
  sendPhotos,
  test,
} from './support'

test.use({ permissions: ['camera'] })
// One road through every room.
test.describe.configure({ timeout: 240_000 })

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).first()
const back = (page: Page) => button(page, 'Volver').last().click()

function newcomer() {
  const number = String(Math.floor(Math.random() * 1e8)).padStart(8, '0')
  return { id: `31${number}`, phone: `31${number}`, nationalId: `10${number}`, email: `m${number}@correo.test` }
}

/** From the search to a cart with one pair of shoes. */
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
  await page.getByRole('radio', { name: '39' }).click()
  await button(page, 'Agregar al carrito').click()
  await expect(button(page, 'Agregado')).toBeVisible()
  await button(page, 'Ver el carrito').last().click()
}

async function signUp(page: Page, { phone, email, nationalId }: ReturnType<typeof newcomer>) {
  await field(page, 'Número de celular').fill(phone)
  await button(page, 'Recibir código').click()
  await field(page, 'Código de 6 números').fill(await codeFor(phone))
  await field(page, 'Correo electrónico').fill(email)
  await button(page, 'Recibir código').click()
  await expect(page.getByText(email)).toBeVisible()
  await field(page, 'Código de 6 números').fill(await codeFor(email))
  await expect(heading(page, 'Ahora, cuéntanos quién eres')).toBeVisible()
  await button(page, 'Continuar').click()
  await field(page, 'Número de cédula').fill(nationalId)
  await field(page, 'Número de cédula, otra vez').fill(nationalId)
  await button(page, 'Continuar').click()
  await field(page, 'Primer nombre').fill('Marta')
  await field(page, 'Primer apellido').fill('Agüero')
  await button(page, 'Continuar').click()
  await button(page, 'Sí, son mis datos').click()
  await field(page, 'Tu contraseña').fill('Sol-y-luna-7')
  await field(page, 'Escríbela otra vez').fill('Sol-y-luna-7')
  await button(page, 'Crear mi cuenta').click()
}

async function writeDate(page: Page, label: string, parts: Record<string, string>) {
  for (const [part, value] of Object.entries(parts)) await page.getByLabel(`${label}, ${part}`).fill(value)
}

async function askForCredit(page: Page, amount: string) {
  await button(page, 'Pedir mi crédito').click()
  await page.getByRole('checkbox', { name: /^Autorizo que Kuvo/ }).click()
  await button(page, 'Pedir mi cupo').click()
  await page.getByRole('radio', { name: 'Femenino' }).click()
  await writeDate(page, 'Fecha de nacimiento', { día: '29', mes: '2', año: '1996' })
  await button(page, 'Continuar').click()
  await writeDate(page, 'Fecha de expedición', { día: '10', mes: '3', año: '2014' })
  await button(page, 'Continuar').click()
  await button(page, 'Está bien').click()
  await expect(heading(page, 'Muéstranos que eres tú')).toBeVisible({ timeout: 30_000 })
  await button(page, 'Empezar').click()
  await button(page, 'Empezar').click()
  await sendPhotos(page)
  await expect(heading(page, 'Eres tú')).toBeVisible()
  await button(page, 'Continuar').click()
  await page.getByLabel('Tu cupo').fill(amount, { timeout: 30_000 })
  await button(page, 'Continuar').click()
  await button(page, 'Activar mi cupo').click({ timeout: 30_000 })
}

test('a guest becomes a customer: every room knows what was done in the one before', async ({ page }) => {
  const marta = newcomer()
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
  await expect(button(page, 'Continuar con 1 producto')).toBeVisible()
  await changePerson(marta, {
    creditDecisionSeconds: 1,
    challenges: [{ strategy: 'CHOICE', status: 'IN_PROGRESS', goal: 'PAY_IN_APP' }],
  })

  await back(page)
  await askForCredit(page, '1000000')
  await expectHome(page)
  await expect(page.getByLabel('$ 1.000.000').filter({ visible: true })).toBeVisible()

  await tab(page, 'Carrito, 1 producto').click()
  await button(page, 'Continuar con 1 producto').click()
  await button(page, 'Elegir cómo pagar').click()
  await button(page, /Tu cupo.*1\.000\.000/).click()
  await page.getByRole('button', { name: /^3 cuotas/ }).click()
  await page.getByRole('button', { name: /^Comprar por/ }).click()
  await button(page, 'Ver mi compra').click()
  await expect(page.getByText('Pedido confirmado').last()).toBeVisible()
  await back(page)
  await expectHome(page)
  await expect(page.getByLabel('$ 838.100').filter({ visible: true })).toBeVisible()

  await moveParcels(marta, 'SHIPPED')
  await button(page, 'Compras').click()
  await expect(page.getByRole('button', { name: /Tu pedido va en camino/ }).first()).toBeVisible()
  await back(page)

  await tab(page, 'Créditos').click()
  await button(page, 'Ver opciones').click()
  await button(page, 'Pagar algo de una vez').click()
  await page.getByRole('radio', { name: /Otro valor/ }).click()
  await page.getByLabel('Escribe el valor').fill('53967')
  await button(page, 'Continuar').click()
  await page.getByRole('radio', { name: /Desde tu banco/ }).click()
  await button(page, 'Continuar').click()
  await page.getByText('Elige tu banco').click()
  await page.getByText('Banco Ribera').click()
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Pagar', exact: true }).click()
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
  await back(page)
  await tab(page, 'Inicio').click()
  await expect(page.getByLabel('$ 892.067').filter({ visible: true })).toBeVisible()

  await page.getByRole('button', { name: /^(Elegir|Elige)/ }).click()
  await page.getByRole('radio', { name: /50\.000 de descuento/ }).click()
  await button(page, 'Elegir este premio').click()
  await button(page, 'Sí, lo quiero').click()
  await expect(heading(page, /Tienes .*50\.000 de descuento/)).toBeVisible()
})
