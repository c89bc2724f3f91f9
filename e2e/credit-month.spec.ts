import {
  button,
  buyInStore,
  type Credit,
  comeBack,
  createPerson,
  creditOf,
  expect,
  linkFor,
  openBank,
  type Page,
  type Person,
  pressElsewhere,
  startAs,
  test,
  waitUntil,
} from './support'

// Two months with their days.
test.describe.configure({ timeout: 300_000 })

const pesos = (amount: number) => `$ ${amount.toLocaleString('es-CO')}`
const dayOf = (date: string) =>
  new Date(date).toLocaleDateString('es-CO', { timeZone: 'America/Bogota', day: 'numeric', month: 'long' })

/** What the home, the credits and the payments say of what is to be paid next. */
const nextPayment: Record<string, (credit: Credit) => [home: string, credits: string, payments: string]> = {
  UP_TO_DATE({ nextCalculationDate }) {
    const next = `Estás al día Calculamos tu próxima cuota el ${dayOf(nextCalculationDate)}`
    return [next, next, next]
  },
  PENDING({ minPayment, payDay }) {
    const [amount, day] = [pesos(minPayment), dayOf(payDay)]
    return [`Próxima cuota, ${day} ${amount}`, `${amount} Paga hasta el ${day}`, `Por pagar ${amount} Vence el ${day}`]
  },
  DUE_DATE({ minPayment, payDay }) {
    const today = `${pesos(minPayment)} Paga hoy, ${dayOf(payDay)}`
    return [`Tu cuota vence hoy ${pesos(minPayment)}`, today, `Vence hoy ${today}`]
  },
  SOFT_OVERDUE({ delinquencyBalance, pastPayDay }) {
    const [amount, day] = [pesos(delinquencyBalance), dayOf(pastPayDay)]
    return [
      `Vencida Tu cuota venció el ${day} ${amount}`,
      `${amount} Tu cuota se venció`,
      `Vencido ${amount} Se venció el ${day}`,
    ]
  },
  // On the home the shortcuts follow at once.
  COMPLETED: () => ['Comprar', 'Pagaste todo. No debes nada.', 'Estás al día No tienes nada por pagar.'],
}

/** What a purchase says in the list, and on its own page. */
function wordsOf({ unpaidPrincipal, totalPrincipalPaid, daysPastDue }: Credit['purchases'][number]) {
  const paid = `Abonaste ${pesos(totalPrincipalPaid)}`
  if (!unpaidPrincipal) return { row: 'Pagada', page: `Pagada ${paid} Te falta $ 0` }
  const unpaid = pesos(unpaidPrincipal)
  const standing = daysPastDue ? 'En mora' : 'Al día'
  return { row: `Te falta ${unpaid}`, page: `${standing} ${paid} Te falta, sin intereses ${unpaid}` }
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const open = (page: Page, name: string) => tab(page, name).last().click()

/** Each screen says what the credit company says on that day. */
async function expectTheBooks(page: Page, person: Person) {
  const credit = await creditOf(person)
  const { remainingBalance, totalKuvoCupo, usedKuvoCupo, paymentStatus, purchases, payments } = credit
  const says = (text: string) => expect(page.getByRole('main')).toContainText(text, { useInnerText: true })
  const rows = page.getByRole('button').filter({ hasText: /^\d+ [a-z]{3} \d{4}/ })
  const lists = async (texts: string[]) => {
    await expect(rows).toHaveCount(texts.length)
    await expect(rows).toContainText(texts, { useInnerText: true })
  }

  const line = `Tienes disponible ${pesos(remainingBalance)} Cupo de ${pesos(totalKuvoCupo)} Usaste ${pesos(usedKuvoCupo)}`
  const [home, credits, toPay] = nextPayment[paymentStatus]?.(credit) ?? [paymentStatus, paymentStatus, paymentStatus]
  await open(page, 'Inicio')
  await says(`${line} ${home}`)
  await open(page, 'Créditos')
  // The first of its own tabs has the same name.
  await tab(page, 'Créditos').first().click()
  await says(`${line} ${credits}`)
  await open(page, 'Pagos')
  await says(toPay)
  await lists(payments.map(({ amount }) => pesos(amount)))

  await open(page, 'Movimientos')
  const movements = [
    ...payments.map(({ date, amount }) => ({ date, row: `Tu pago ${pesos(amount)}`, page: undefined })),
    ...purchases.map((purchase) => ({ date: purchase.date, ...wordsOf(purchase) })),
  ].sort((a, b) => b.date.localeCompare(a.date))
  await lists(movements.map(({ row }) => row))
  for (const [index, movement] of movements.entries()) {
    if (!movement.page) continue
    await rows.nth(index).click()
    await says(movement.page)
    await button(page, 'Volver').last().click()
  }
  return credit
}

/** From the home to the ways to pay. */
async function choose(page: Page, amount: RegExp) {
  await open(page, 'Inicio')
  await page.getByRole('button', { name: /Pagar$/ }).click()
  await page.getByRole('radio', { name: amount }).click()
  await button(page, 'Continuar').last().click()
}

async function payAtBank(page: Page) {
  await (await openBank(page)).getByRole('button', { name: 'Pagar', exact: true }).click()
  await expect(page.getByText('Listo, tu pago entró')).toBeVisible()
  await button(page, 'Volver').last().click()
}

test('from a purchase until nothing is owed, each screen says what the credit company says', async ({ page }) => {
  // Whoever pays twice in the app gets a larger line.
  const challenges = [{ strategy: 'DIRECT', goal: 'PAY_IN_APP' }]
  // With an offer of the shop's, its hint would come up again each month and take a press.
  const marta = await createPerson('marta', { hasLoans: false, challenges, incentives: [] })
  const year = new Date().getFullYear() + 1
  const sleepUntil = (time: string) => waitUntil(page, marta, (Date.parse(time) - Date.now()) / 3_600_000)

  await sleepUntil(`${year}-01-30T10:00-05:00`)
  await buyInStore(marta, { store: 'casa-lluvia', amount: 300_000 })
  await startAs(page, marta)
  await expectTheBooks(page, marta)

  await sleepUntil(`${year}-02-16T21:00-05:00`)
  await buyInStore(marta, { store: 'hoja-santa', amount: 90_000 })
  await comeBack(page)
  const { payDay } = await expectTheBooks(page, marta)

  // The last day of February, whichever it is.
  await sleepUntil(payDay)
  await comeBack(page)
  await expectTheBooks(page, marta)
  await choose(page, /Tu cuota:/)
  await payAtBank(page)
  await expectTheBooks(page, marta)

  // The second purchase was due until midnight. Its money moves while the app is closed.
  await sleepUntil(`${year}-03-17T00:10-05:00`)
  await comeBack(page)
  await expectTheBooks(page, marta)
  await choose(page, /Lo vencido:/)
  await page.getByRole('radio', { name: /En efectivo/ }).click()
  await button(page, 'Continuar').last().click()
  await expect(page.getByText('PIN de pago')).toBeVisible()
  await page.goto('about:blank')
  await pressElsewhere(page, await linkFor(marta.phone), 'Pagar')
  await page.goto('/')
  await expect(page.getByText('Tu pago de las 12:10 a. m. ya entró', { exact: true })).toBeVisible()
  await button(page, 'Dismiss snackbar').click()
  expect((await expectTheBooks(page, marta)).totalKuvoCupo).toBe(5_500_000)

  await sleepUntil(`${year}-03-18T08:00-05:00`)
  await comeBack(page)
  await page.getByRole('button', { name: /Hoja Santa/ }).click()
  await button(page, 'Pagar esta compra').click()
  await button(page, 'Escoger cuánto pagar').click()
  await button(page, 'Pagar todo').click()
  await button(page, 'Continuar').last().click()
  await payAtBank(page)
  await button(page, 'Volver').last().click()
  await expectTheBooks(page, marta)

  await sleepUntil(`${year}-03-20T08:00-05:00`)
  await comeBack(page)
  await choose(page, /Todo:/)
  await payAtBank(page)
  expect((await expectTheBooks(page, marta)).paymentStatus).toBe('COMPLETED')
})
