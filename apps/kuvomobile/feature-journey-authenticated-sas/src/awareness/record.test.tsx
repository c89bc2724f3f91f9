import { openIntentionsOf } from '@kuvo/data-access-graphql'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { keepRecord, readRecord } from './record'

test('whoever comes back after a logout isn’t shown the hint as if for the first time, and the next person is', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  const record = { suppressed: false, dismissCount: 1, impressions: [new Date().toISOString()] }
  openIntentionsOf('ana')
  await keepRecord(record)
  await AppStorage.removeItem(StorageKeys.MARKETPLACE_AWARENESS)

  openIntentionsOf('carlos')
  expect((await readRecord()).impressions).toEqual([])
  openIntentionsOf('ana')
  expect(await readRecord()).toEqual(record)
})
