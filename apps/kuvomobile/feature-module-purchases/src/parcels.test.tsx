import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PurchasesModuleComponents } from './PurchasesModuleComponents'
import { PurchasesScreens } from './PurchasesScreens'
import type { PurchasePackage } from './types'

const { PackageImageGrid, PackageOrderStatusCard } = PurchasesModuleComponents
const server = fakeServer()

test.each([
  [undefined, 0, null],
  [1, 1, null],
  [4, 4, null],
  [5, 3, '+2'],
  [20, 3, '+9'],
])('of %s pictures %s are shown, and %s', async (count, shown, more) => {
  const images = count && Array.from({ length: count }, (_, index) => `https://pictures.example/${index}.png`)
  await renderScreen(() => <PackageImageGrid images={images || undefined} testID="grid" />)
  const drawn = JSON.stringify(screen.toJSON()).match(/"uri":"https:\/\/pictures\.example\/\d+\.png"/g) ?? []
  expect(new Set(drawn).size).toBe(shown)
  expect(screen.queryByText(/^\+/)?.props.children ?? null).toBe(more)
})

test.each([
  ['off', 'CANCELED', '1', 'canceled'],
  ['off', 'UNKNOWN', '1', 'unknown'],
  ['off', 'UNKNOWN', '', 'unavailable'],
  ['off', 'IN_TRANSIT', '1', 'default'],
  ['on', 'CANCELED', '1', 'default'],
  ['on', 'UNKNOWN', '', 'default'],
] as const)('with the new tracking %s, a parcel that is %s with the number "%s" is %s', async (flag, ...rest) => {
  const [deliveryStatus, trackingNumber, variant] = rest
  ToggleAccessorFactory('STORAGE', { ENABLE_NEW_ORDER_TRACKING: flag })
  const packageInfo = { deliveryDetails: { deliveryStatus, trackingInfo: { trackingNumber } } } as PurchasePackage
  await renderScreen(() => <PackageOrderStatusCard packageInfo={packageInfo} />)
  expect(screen.getByTestId(`test-variant-${variant}`)).toBeOnTheScreen()
  // Steps alone would look as if it were still coming.
  if (deliveryStatus === 'CANCELED') expect(screen.getByText('Este envío se canceló.')).toBeOnTheScreen()
})

test('a message that didn’t get through stays in the field, and is said once at the second try', async () => {
  const chips = { type: 'suggestion_chips', content: ['Gracias'] }
  const theirs = (content: string) => ({ role: 'assistant', rows: [{ type: 'plain_text', content }, chips] })
  const sent: string[] = []
  server.graphql('InitiateChat', { initiateChat: { chatId: 'c1' } })
  server.graphql('GetConversation', { getConversation: { message: [theirs('Hola, Ana')] } })
  server.graphql('SendMessage', () => ({ errors: [{ message: 'No', extensions: { code: 'TOO_MANY_REQUESTS' } }] }))
  await renderScreen(PurchasesScreens.PurchaseChatScreen, {
    params: { purchaseId: 'p1', merchantId: 'm1' },
    state: { auth: { id: 'ana' } },
  })
  await fireEvent.changeText(await screen.findByLabelText('Escribe tu mensaje'), '¿Y mi pedido?')
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Enviar' }))
  await send()
  expect(await screen.findByText('No sabemos si tu mensaje salió. Inténtalo de nuevo.')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('¿Y mi pedido?')).toBeOnTheScreen()

  server.graphql('SendMessage', ({ input }) => {
    sent.push(input.message)
    return { sendMessage: theirs('Va en camino') }
  })
  server.graphql('GetConversation', () => ({
    getConversation: {
      message: [
        theirs('Hola, Ana'),
        ...sent.flatMap((content) => [
          { role: 'user', rows: [{ type: 'plain_text', content }] },
          theirs('Va en camino'),
        ]),
      ],
    },
  }))
  await send()
  expect(await screen.findByText('Va en camino')).toBeOnTheScreen()
  expect(screen.getAllByText('¿Y mi pedido?')).toHaveLength(1)
  expect(sent).toEqual(['¿Y mi pedido?'])

  // A ready answer neither takes away what somebody is writing, nor gets into it when it fails.
  await fireEvent.changeText(screen.getByLabelText('Escribe tu mensaje'), 'Otra cosa')
  const thank = () => fireEvent.press(screen.getAllByRole('button', { name: 'Gracias' }).at(-1) as never)
  await thank()
  await waitFor(() => expect(screen.getAllByText('Va en camino')).toHaveLength(2))
  expect(screen.getByDisplayValue('Otra cosa')).toBeOnTheScreen()
  server.graphql('SendMessage', server.drop)
  await thank()
  expect(await screen.findByText('No sabemos si tu mensaje salió. Inténtalo de nuevo.')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('Otra cosa')).toBeOnTheScreen()
})

test('a conversation that the server has forgotten begins anew, also in its midst', async () => {
  let known = 'second'
  const says = (content: string) => ({ role: 'assistant', rows: [{ type: 'plain_text', content }] })
  const answers: object[] = []
  const forgotten = { errors: [{ message: 'No', extensions: { code: 'NOT_FOUND' } }] }
  server.graphql('InitiateChat', () => ({ initiateChat: { chatId: known } }))
  server.graphql('GetConversation', ({ input: { chatid } }) =>
    chatid === known ? { getConversation: { message: [says(`This is the ${chatid}`), ...answers] } } : forgotten,
  )
  server.graphql('SendMessage', ({ input: { chatid } }) => {
    if (chatid !== known) return forgotten
    answers.push(says('Va en camino'))
    return { sendMessage: answers[0] }
  })
  await renderScreen(PurchasesScreens.PurchaseChatScreen, {
    params: { purchaseId: 'p1', merchantId: 'm1', chatId: 'first' },
    state: { auth: { id: 'ana' } },
  })
  expect(await screen.findByText('This is the second')).toBeOnTheScreen()

  known = 'third'
  await fireEvent.changeText(screen.getByLabelText('Escribe tu mensaje'), '¿Y mi pedido?')
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }))
  expect(await screen.findByText('This is the third')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }))
  expect(await screen.findByText('Va en camino')).toBeOnTheScreen()
})
