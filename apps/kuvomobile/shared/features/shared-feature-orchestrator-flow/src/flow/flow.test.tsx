import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { act, render, waitFor } from '@testing-library/react-native'
import { use } from 'react'
import { OrchestratorContext } from './OrchestratorContext'
import { OrchestratorProvider } from './OrchestratorProvider'

const stored = () => AppStorage.getItem(StorageKeys.CHECKOUT_ID)
beforeAll(() => AppStorage.setProvider('ASYNC_STORAGE'))
beforeEach(() => AppStorage.removeItem(StorageKeys.CHECKOUT_ID))

async function start(props: Parameters<typeof OrchestratorProvider>[0] = {}) {
  const seen: { flow?: React.ContextType<typeof OrchestratorContext> } = {}
  const Reader = () => {
    seen.flow = use(OrchestratorContext)
    return null
  }
  await render(
    <OrchestratorProvider {...props}>
      <Reader />
    </OrchestratorProvider>,
  )
  const flow = () => seen.flow as NonNullable<typeof seen.flow>
  await waitFor(() => expect(flow().isLookingUp).toBe(false))
  return flow
}

test.each([
  ['a process is kept', { initialProcessId: 'new' }, 'new', 'new'],
  ['without one the last unfinished one goes on', {}, 'old', 'old'],
  ['a first step alone begins something new', { initialStepKey: 'CASH_ADVANCE_AMOUNT' }, '', 'old'],
  ['a trial leaves no trace', { initialProcessId: 'fake-1' }, 'fake-1', 'old'],
  ['what a link names counts only once the server knows it', { initialProcessId: 'x', isProven: false }, 'x', 'old'],
])('%s', async (_, props, processId, left) => {
  await AppStorage.setItem(StorageKeys.CHECKOUT_ID, 'old')
  const flow = await start(props)
  expect(flow().processId).toBe(processId)
  expect(await stored()).toBe(left)
})

test('a trial from an earlier version of the app is never taken up again', async () => {
  await AppStorage.setItem(StorageKeys.CHECKOUT_ID, 'fake-1')
  expect((await start())().processId).toBe('')
})

test('an id that comes while the stored one is read wins', async () => {
  await AppStorage.setItem(StorageKeys.CHECKOUT_ID, 'old')
  const read = Promise.withResolvers<string | null>()
  jest.spyOn(AppStorage, 'getItem').mockReturnValueOnce(read.promise)
  const seen: { flow?: React.ContextType<typeof OrchestratorContext> } = {}
  const Reader = () => {
    seen.flow = use(OrchestratorContext)
    return null
  }
  await render(
    <OrchestratorProvider>
      <Reader />
    </OrchestratorProvider>,
  )
  await act(async () => seen.flow?.setProcessId('new'))
  await act(async () => read.resolve('old'))
  expect(seen.flow?.processId).toBe('new')
})

test('who finishes leaves nothing to go on with; who leaves in the middle does', async () => {
  const onSuccess = jest.fn()
  const onAbandoned = jest.fn()
  const flow = await start({ initialProcessId: 'p', onSuccess, onAbandoned })
  await act(async () => flow().onAbandoned?.())
  expect(await stored()).toBe('p')
  await act(async () => flow().handleSuccess())
  expect(onSuccess).toHaveBeenCalledTimes(1)
  await waitFor(async () => expect(await stored()).toBeNull())
})
