/*
 * Drives the whole phone check against a fake server and looks at two results: where the person
 * ends up and which events were heard. The stream answers 503 throughout, so each standing comes
 * from the query for messages. A test opens the flow with one message, and the faked mutations add
 * more, which the screen finds when it looks again.
 */
import { PhoneValidationEvents } from '@kuvo/feature-identity-verification'
import { Place, renderScreen } from '@kuvo/render-screen'
import { EventBusManager } from '@kuvo/util-event-bus'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PhoneValidationStackNavigator } from '.'

const server = fakeServer()
server.rest('GET', /\/sse\//, () => server.status(503))

const heard: string[] = []
// Listens once for all tests and keeps only what follows the last dot, so 'a.b.CLOSE' would be
// heard as 'CLOSE'. The listener holds this one array, which is why it is emptied in place before
// each test.
EventBusManager.listen(Object.values(PhoneValidationEvents), (_, name) => heard.push(name.split('.').at(-1) ?? ''))
beforeEach(() => {
  heard.length = 0
})

const messages: object[] = []
/**
 * Ids count up from 1. Giving a reason makes the message the refusal of a code instead of a change
 * of step.
 */
function tell(stepName: string, status = 'STARTED', statusReason?: string) {
  messages.push({
    eventId: String(messages.length + 1),
    eventName: statusReason ? 'PHONE_VALIDATION_OTP_REJECTED' : 'STEP_CHANGED',
    processId: 'v1',
    payload: { metadata: { stepName, status, statusReason }, payload: { obfuscatedPhoneNumber: '******1234' } },
  })
}

/**
 * The handler returns the live array, so whatever a later tell adds is part of the next answer.
 */
async function open(stepName = 'PHONE_VALIDATION_INPUT') {
  messages.length = 0
  tell(stepName)
  server.graphql('getServerMessages', () => ({ getServerMessages: messages }))
  return renderScreen(PhoneValidationStackNavigator, {
    route: 'FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_STARTED',
    params: { processId: 'v1', originStackNavigator: 'JOURNEY' },
    others: { JOURNEY: Place },
  })
}
const type = async (code: string) => fireEvent.changeText(await screen.findByLabelText('Código de 6 números'), code)

test('an answer alone proves nothing: only a right code leads back with a success', async () => {
  server.graphql('ValidateCellphoneValidationOtp', ({ ValidateCellphoneOtpInput: { otp } }) => {
    // The reason is told before the answer returns, so the look that follows a refusal already
    // finds it and picks the matching text.
    if (otp === '000000') tell('OTP_VERIFICATION', 'REJECTED', 'WRONG_OTP')
    if (otp === '111111') tell('OTP_VERIFICATION', 'REJECTED', 'CODE_EXPIRED')
    return { validateCellphoneValidationOtp: { status: otp === '123456' ? 'SUCCESS' : 'REJECTED' } }
  })
  const { place } = await open()
  expect(await screen.findByText(/\*{6}1234/)).toBeOnTheScreen()
  await type('000000')
  expect(await screen.findByText(/Ese código no es/)).toBeOnTheScreen()
  await type('111111')
  expect(await screen.findByText(/Ese código venció/)).toBeOnTheScreen()
  // Refused codes emit nothing, because the flow is still open for another try.
  expect(heard).toEqual([])
  await type('123456')
  await waitFor(() => expect(place()).toBe('JOURNEY'))
  expect(heard).toEqual(['PHONE_VALIDATION_SUCCESS'])
})

test('a right code whose answer was lost counts too', async () => {
  // The 502 makes the check itself fail, and the screen looks at the messages again. The success
  // step found there turns the standing to 'done', which finishes the flow without the lost
  // answer.
  server.graphql('ValidateCellphoneValidationOtp', () => {
    tell('PHONE_VALIDATION_SUCCESS', 'SUCCESS')
    return server.status(502)
  })
  const { place } = await open()
  await type('123456')
  await waitFor(() => expect(place()).toBe('JOURNEY'))
  expect(heard).toEqual(['PHONE_VALIDATION_SUCCESS'])
})

test('after too many codes there is one way on, told once', async () => {
  // Nothing in the answer mentions the limit; the screen changes because the new message changes
  // the standing.
  server.graphql('ValidateCellphoneValidationOtp', () => {
    tell('MAX_ATTEMPTS_REACHED', 'REJECTED', 'MAX_ATTEMPTS_REACHED')
    return { validateCellphoneValidationOtp: { status: 'REJECTED' } }
  })
  const { place } = await open()
  await type('000000')
  expect(await screen.findByText('Fueron muchos intentos')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Entendido' }))
  await waitFor(() => expect(place()).toBe('JOURNEY'))
  expect(heard).toEqual(['PHONE_VALIDATION_ERROR'])
})

test('whose phone can’t be checked by a code is led to somebody who helps, and may leave', async () => {
  // Starts with a restricted standing, so the support screen replaces the first one without
  // passing the input.
  const { place } = await open('RESTRICTED_ENTITY')
  expect(await screen.findByText('Necesitamos hablar contigo')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Código de 6 números')).toBeNull()
  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }))
  await waitFor(() => expect(place()).toBe('JOURNEY'))
  expect(heard).toEqual(['PHONE_VALIDATION_ERROR'])
})
