/*
 * Runs the profile screens in a real navigator against a fake server and checks what people see,
 * where rows lead and what is reported. Two small components feed the section hooks into the two
 * main pages, and one helper opens either with the state a test needs. Server answers are set
 * before a screen opens, as it may ask at once. Most checks wait for a text or a button, since
 * answers and navigation arrive later.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { authStore } from '@kuvo/feature-module-auth'
import { Place, renderScreen } from '@kuvo/render-screen'
import { LENDING_ACTIONS } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { CHANNELS_LINKS } from '@kuvo/util-contact-channels'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { FeatureProfileHooks, ProfileNavigator, ProfileScreens } from '.'
import { getWppMessage } from './referrals/getWppMessage'

const server = fakeServer()
/**
 * An empty template list makes the incentives banner draw nothing. Being one constant, it also
 * gives the pages the same hook at every render.
 */
const context = { useIncentivesTemplateRender: () => ({ extractBuiltTemplates: () => ({ builtTemplate: [] }) }) }

// Rows without a section of their own say so.
const { error } = console
beforeEach(() => {
  // Only this one message is swallowed. Others go to the console.error that was taken before the
  // spy was set; calling console.error here would call the spy itself again.
  const said = jest.spyOn(console, 'error').mockImplementation((...words) => {
    if (words[0] !== 'Not section found') error(...words)
  })
  // If console.error is still spied on from an earlier test, spyOn returns that same mock with its
  // old calls, which would spoil the checks for calls that must not happen.
  said.mockClear()
})

/**
 * Matches the start of the accessible name, so a row may carry more text after its title. The name
 * goes into the pattern unescaped: a bracket or question mark in it would act as a pattern sign.
 */
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${name}`) }))

function SaversMain() {
  const { allOptionsList } = FeatureProfileHooks.useProfileCFItems()
  return <ProfileScreens.SettingsCF optionsList={allOptionsList} context={context} />
}

function CustomersMain() {
  const { allOptionsList, actionList } = FeatureProfileHooks.useProfileItems()
  return <ProfileScreens.Main optionsList={allOptionsList} actionList={actionList} context={context} />
}

type Options = Parameters<typeof renderScreen>[1]
/**
 * The options are spread last, so a test can replace the route or the wrapper as well as add
 * state.
 */
const open = (Main: typeof SaversMain, options?: Options) =>
  renderScreen(() => <ProfileNavigator Main={Main} />, {
    route: 'FEATURE_MODULE_PROFILE_MAIN',
    Wrapper: ModalProvider,
    ...options,
  })

/**
 * With null the whole accountDetail is null; with "a-1" it is an object holding that id.
 */
function savings(accountId: string | null) {
  server.graphql('GetDepositsAccount', { getDepositsAccount: { accountDetail: accountId && { accountId } } })
}

const line = { kuvoCupo: { state: { value: 'AVAILABLE' } } } as const

test.each<[string, string | null, object, string[]]>([
  ['neither', null, {}, []],
  ['savings only', 'a-1', {}, ['Cuenta de ahorros']],
  ['credit only', null, line, ['Cupo', 'Crédito flexible']],
  ['both', 'a-1', line, ['Cuenta de ahorros', 'Cupo', 'Crédito flexible']],
])('a saver with %s sees just that', async (_, accountId, lending, products) => {
  savings(accountId)
  await open(SaversMain, { state: { auth: { isLoggedIn: true, isLoggedInAsFC: true }, lending } })
  expect(await screen.findByText('Tus productos')).toBeOnTheScreen()
  for (const product of products) expect(await screen.findByText(product)).toBeOnTheScreen()
  // Whatever the table doesn't name must be missing: for "savings only" that is "Cupo" and
  // "Crédito flexible". The finds above come first, so the page has been drawn by then.
  for (const product of ['Cuenta de ahorros', 'Cupo', 'Crédito flexible'].filter((one) => !products.includes(one)))
    expect(screen.queryByText(product)).toBeNull()
})

test('a link to the settings of an account leads a guest, who has none, to the profile', async () => {
  // Asks the navigator for a nested screen straight away; a guest has to land on the main page
  // instead.
  const params = { screen: 'FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY' }
  await open(CustomersMain, { params, state: { auth: { isGuest: true } } })
  expect(await screen.findByText('Ayuda')).toBeOnTheScreen()
})

test('a saver whose savings couldn’t be looked up asks again, and finds them', async () => {
  server.graphql('GetDepositsAccount', server.drop)
  const { place } = await open(SaversMain, {
    state: { auth: { isLoggedIn: true } },
    others: { FEATURE_MODULE_DEPOSITS_SETTINGS: Place },
  })
  await screen.findByText('No pudimos consultar tus ahorros')

  // The answer is held back until release is called, which leaves a moment in which the row can be
  // seen as busy. Answered at once, that state could pass unnoticed.
  const answer = server.hold({ getDepositsAccount: { accountDetail: { accountId: 'a-1' } } })
  server.graphql('GetDepositsAccount', answer)
  await press('No pudimos consultar tus ahorros')
  expect(await screen.findByRole('button', { name: /^No pudimos/, busy: true })).toBeOnTheScreen()
  await act(answer.release)
  await press('Cuenta de ahorros')
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_SETTINGS'))
})

test('a row that leads nowhere is no button; who presses it all the same is counted', async () => {
  const selectLegalInfo = jest.spyOn(ampli, 'selectLegalInfo')
  savings(null)
  const { place } = await open(SaversMain, { state: { auth: { isLoggedIn: true }, lending: line } })
  for (const name of ['Información personal', 'Cupo', 'Crédito flexible', 'Tu opinión']) {
    // The text is looked for first: a missing button proves something only if the row is there.
    expect(await screen.findByText(name)).toBeOnTheScreen()
    expect(screen.queryByRole('button', { name: new RegExp(`^${name}`) })).toBeNull()
  }
  // Pressed through its text, as there is no button to find. The event reports the item's own
  // name, "rating", not the words on the screen.
  await fireEvent.press(screen.getByText('Tu opinión'))
  expect(selectLegalInfo).toHaveBeenCalledWith({ componentName: 'rating' })
  expect(place()).toBe('FEATURE_MODULE_PROFILE_MAIN_SCREEN')
})

test('a row tells its section, then leads on; the way out clears the credit before the session', async () => {
  // Analytics events and store actions go into the same list, so that their order relative to each
  // other can be checked.
  const told: string[] = []
  const tell = (name: 'selectSupport' | 'selectCommsPreferences' | 'selectUserLogout') =>
    jest.spyOn(ampli, name).mockImplementation((properties) => {
      told.push(`${name} ${JSON.stringify(properties)}`)
      return undefined as never
    })
  tell('selectSupport')
  tell('selectCommsPreferences')
  tell('selectUserLogout')
  // Replaces the filter from beforeEach on the same mock, so every console.error in this test
  // stays silent and is only recorded.
  const unknown = jest.spyOn(console, 'error').mockImplementation()
  savings(null)
  const auth = (state: ReturnType<typeof authStore> | undefined, action: { type: string }) => {
    // Redux sends actions of its own that begin with "@@". Those and "start" are kept out, or they
    // would shift the five entries compared below.
    if (!action.type.startsWith('@@') && action.type !== 'start') told.push(action.type)
    return authStore(state, action)
  }
  const { place } = await open(SaversMain, { reducers: { auth }, state: { auth: { isLoggedIn: true } } })

  await press('Preguntas frecuentes')
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_PROFILE_FREQUENT_QUESTIONS'))
  await press('Volver')
  await press('Invita a alguien')
  await press('Volver')
  // The first two rows belong to known lists, so the fallback must not have run yet; the logout
  // row below belongs to none and does reach it.
  expect(unknown).not.toHaveBeenCalledWith('Not section found')
  await press('Cerrar sesión')
  expect(unknown).toHaveBeenCalledWith('Not section found')
  // Only the first five entries count, so actions after the logout don't matter. The second reads
  // "undefined" because selectCommsPreferences is called without properties.
  await waitFor(() =>
    expect(told.slice(0, 5)).toEqual([
      'selectSupport {"componentName":"faq"}',
      'selectCommsPreferences undefined',
      'selectUserLogout {"screenName":"PROFILE"}',
      LENDING_ACTIONS.resetLendingInformation().type,
      'auth/loggedOut',
    ]),
  )
})

test('every customer finds their savings, or the way to have some', async () => {
  // This page's savings row leads to the account screen, while the savers' page leads to the
  // deposit settings.
  const { place } = await open(CustomersMain, {
    state: { auth: { isLoggedIn: true, role: 'CLIENT_USER' } },
    others: { FEATURE_MODULE_DEPOSITS_ACCOUNT: Place },
  })
  await press('Cuenta de ahorros')
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_ACCOUNT'))
})

test('an app that is far behind says so, and leads to the store', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const updateUrl = 'https://store.example/kuvo'
  // Compared as text, "1.10.0" would come before "1.9.2". The notice appears only if the parts are
  // compared as numbers, where 10 is more than 9.
  const appVersion = { isLoading: false, appVersionUser: '1.9.2', lastStoreAppVersion: '1.10.0', updateUrl }
  await open(CustomersMain, {
    state: { main: { appVersion: { ...appVersion, codePushVersion: 'r7', deviceModel: '' } } },
  })
  expect(await screen.findByText(/de la 1\.9\.2 a la 1\.10\.0/)).toBeOnTheScreen()
  expect(screen.getByText(/^v1\.9\.2 · r7/)).toBeOnTheScreen()
  await press('Actualizar')
  expect(openURL).toHaveBeenCalledWith(updateUrl)
})

test('a store page that can’t be opened leaves no dead button', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'))
  // Two parts only, and read as decimals 1.10 would be less than 1.9; the update button must be
  // there all the same.
  const appVersion = { appVersionUser: '1.9', lastStoreAppVersion: '1.10', updateUrl: 'https://store.example/kuvo' }
  const rest = { isLoading: false, codePushVersion: null, deviceModel: '' }
  await open(CustomersMain, { state: { main: { appVersion: { ...appVersion, ...rest } } } })
  await press('Actualizar')
  expect(await screen.findByText('Busca Kuvo en la tienda de apps')).toBeOnTheScreen()
})

test('a page that brings its own title gets no empty heading above it', async () => {
  await renderScreen(ProfileScreens.SuperIndustryAndCommerce)
  // Waiting for the back button shows that the page has been drawn; before that, no heading could
  // be found anyway.
  expect(await screen.findByRole('button', { name: 'Volver' })).toBeOnTheScreen()
  expect(screen.queryByRole('heading')).toBeNull()
})

test('a saver asks their own company for the deactivation, and nobody says that it is done', async () => {
  savings(null)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  await open(SaversMain, { state: { auth: { isLoggedIn: true, isLoggedInAsFC: true } } })
  await press('Habla con nosotros')
  await press('Desactivar tu usuario digital')
  await press('Pedir la desactivación')
  expect(await screen.findByText(/Nuestro equipo lo revisa/)).toBeOnTheScreen()
  // Forgets whatever was opened on the way here, so that the first recorded call is the one from
  // the press below.
  openURL.mockClear()
  // More than one button may match, and the last is the one wanted. The cast is there because at()
  // can return undefined as far as the types know.
  await fireEvent.press(screen.getAllByRole('button', { name: /^WhatsApp/ }).at(-1) as never)
  // The defaults turn a missing call into an empty address, so the test fails at the comparison
  // below and not while unpacking.
  const [address = ''] = openURL.mock.calls[0] ?? []
  expect(address).toContain(`phone=${CHANNELS_LINKS.kuvo_whatsapp_cf}&text=Hola`)
})

test('an invitation’s link keeps its three marks, whatever its source is called', () => {
  // The message must be the words, a line break and then the link; with no second line the link is
  // empty and the URL constructor throws.
  const [words, link = ''] = getWppMessage('perfil & más').split('\n')
  expect(words).toMatch(/^Kuvo cambió mi forma de comprar/)
  // A raw "&" would end the source at "perfil " and start another parameter, so it has to be
  // encoded. Comparing the whole list also fixes the order and rules out a fourth mark.
  expect([...new URL(link).searchParams]).toEqual([
    ['utm_source', 'perfil & más'],
    ['utm_medium', 'whatsapp'],
    ['utm_campaign', 'referrals'],
  ])
})
