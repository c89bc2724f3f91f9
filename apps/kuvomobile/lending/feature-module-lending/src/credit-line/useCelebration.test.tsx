import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { fakeServer } from '@kuvo/util-fake-server'
import { screen, waitFor } from '@testing-library/react-native'
import { CupoCelebrationBanner } from './CupoCelebrationBanner'

fakeServer()
AppStorage.setProvider('ASYNC_STORAGE')

const Banner = () => <CupoCelebrationBanner mode="BANNER" />

const kept = () =>
  AppStorage.setItem(
    StorageKeys.CUPO_COMMUNICATION_TIMER,
    JSON.stringify({ cupoCommunicationType: 'CUPO_INCREASED', expireDate: new Date(Date.now() + 3_600_000) }),
  )
const noticeOf = (actionType: string) => ({
  communications: { cupoCommunication: { communicationId: 'n', actionType } },
})

test('good news of the last days gives way to newer news of another kind', async () => {
  await kept()
  await openLending(Banner, noticeOf(''))
  await waitFor(() => expect(screen.getByText(/subió/)).toBeTruthy())
  await openLending(Banner, noticeOf('CUPO_DECREASED'))
  await waitFor(async () => expect(await AppStorage.getItem(StorageKeys.CUPO_COMMUNICATION_TIMER)).toBeNull())
  expect(screen.queryByText(/subió/)).toBeNull()
})
