import { AppStorage, LocalStorageLastLoginDateAdapter, StorageKeys } from '.'

beforeEach(async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.clear()
})

test('answers empty until a store is chosen, whatever an earlier run has kept', async () => {
  await AppStorage.setItem('a', '1')
  AppStorage.setProvider('DEFAULT')
  await AppStorage.setItem('a', '2')
  expect([await AppStorage.getItem('a'), await AppStorage.getMany(['a']), await AppStorage.getAllKeys()]).toEqual([
    null,
    {},
    [],
  ])
  AppStorage.setProvider('ASYNC_STORAGE')
  expect(await AppStorage.getItem('a')).toBe('1')
})

test('reads, writes and removes several keys at once', async () => {
  await AppStorage.setMany({ a: '1', b: '2', c: '3' })
  await AppStorage.removeMany(['b'])
  expect(await AppStorage.getMany(['a', 'b'])).toEqual({ a: '1', b: null })
  expect([...(await AppStorage.getAllKeys())].sort()).toEqual(['a', 'c'])
})

test('tells the last login in Colombian time', async () => {
  const adapter = new LocalStorageLastLoginDateAdapter()
  expect(await adapter.getLastLoginDate()).toBe('')
  await AppStorage.setItem(StorageKeys.LAST_LOGIN_DATE, 'Sat, 02 Mar 2024 03:05:00 GMT')
  expect(await adapter.getLastLoginDate()).toBe('1 mar 2024, 10:05 p. m.')
})
