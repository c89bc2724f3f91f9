import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { CommunicationType } from './CommunicationType'

interface Kept {
  cupoCommunicationType: CommunicationType
  expireDate: string
}

const key = StorageKeys.CUPO_COMMUNICATION_TIMER

async function setCupoCommunicationTimer(cupoCommunicationType: CommunicationType, hours = 48) {
  const expireDate = new Date()
  expireDate.setHours(expireDate.getHours() + hours)
  await AppStorage.setItem(key, JSON.stringify({ cupoCommunicationType, expireDate }))
}

const removeCupoCommunicationTimer = () => AppStorage.removeItem(key)

/** The kept type until its time is over. */
async function checkCupoCommunicationTimer(): Promise<CommunicationType | undefined> {
  const stored = await AppStorage.getItem(key)
  if (!stored) return undefined
  const { cupoCommunicationType, expireDate }: Kept = JSON.parse(stored)
  if (Date.parse(expireDate) > Date.now()) return cupoCommunicationType
  await removeCupoCommunicationTimer()
  return undefined
}

const timer = { setCupoCommunicationTimer, checkCupoCommunicationTimer, removeCupoCommunicationTimer }

/** Keeps good news on the screen for some hours after the server counts it as read. */
export const useCupoCommunicationTimer = () => timer
