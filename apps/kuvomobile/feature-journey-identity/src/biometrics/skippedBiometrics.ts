import { AppStorage } from '@kuvo/data-access-storage'

const KEY = 'SKIPPED_BIOMETRICS_OFFER'

/** By user: somebody else on the same phone is asked once too. */
const read = async (): Promise<string[]> => JSON.parse((await AppStorage.getItem(KEY)) ?? '[]')

export const hasSkippedBiometrics = async (userId = '') => (await read()).includes(userId)

export const skipBiometrics = async (userId = '') =>
  AppStorage.setItem(KEY, JSON.stringify([...new Set([...(await read()), userId])]))
