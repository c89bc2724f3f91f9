import { badInput, refusal } from '../../core/errors.ts'
import type { Person } from '../../core/person.ts'
import { stateOf } from '../../core/state.ts'

export interface Device {
  deviceId: string
  deviceName: string
  deviceModel?: string
  installedAt?: string
  platform: string | null
  appVersion: string | null
  osVersion: string | null
}

interface Devices {
  /** In the order in which they were last registered. */
  devices: Device[]
  acceptedVerifications: string[]
  enrolment?: { deviceId: string; enrolledAt: string; identityVerificationId: string | null; checks: number }
}

export const state = (_: Person): Devices => ({ devices: [], acceptedVerifications: [] })

export function registerDevice(person: Person, given: Partial<Device>, headers: Headers): Device {
  const { deviceId, deviceName = '' } = given
  if (!deviceId?.trim()) throw badInput('The device id is empty')
  const device: Device = {
    platform: headers.get('x-kuvo-device-os-name'),
    appVersion: headers.get('x-kuvomobile-app-version'),
    osVersion: headers.get('x-kuvo-device-os-version'),
    ...given,
    deviceId,
    deviceName,
  }
  const own = stateOf(state, person)
  own.devices = [...own.devices.filter((other) => other.deviceId !== deviceId), device]
  return device
}

/** A passed identity verification enrols the phone that was registered last. */
export function acceptVerification(person: Person, verificationId: string) {
  const own = stateOf(state, person)
  own.acceptedVerifications.push(verificationId)
  const deviceId = own.devices.at(-1)?.deviceId
  if (deviceId) enrolDevice(person, verificationId, deviceId)
}

export function enrolDevice(person: Person, identityVerificationId: string, deviceId: string) {
  const own = stateOf(state, person)
  if (!own.acceptedVerifications.includes(identityVerificationId)) {
    throw refusal('FORBIDDEN', 'The identity verification has not passed')
  }
  if (person.device === 'never') return
  own.enrolment = { deviceId, identityVerificationId, enrolledAt: new Date().toISOString(), checks: 0 }
}

export function isEnrolled(person: Person, deviceId: string, check?: 'counts'): boolean {
  const own = stateOf(state, person)
  // Nobody can know the id of the phone that a named person will use: the first one is theirs.
  if (person.device === 'enrolled' && !own.enrolment) {
    own.enrolment = { deviceId, identityVerificationId: null, enrolledAt: new Date().toISOString(), checks: 0 }
  }
  const { enrolment } = own
  if (enrolment?.deviceId !== deviceId) return false
  if (check) enrolment.checks += 1
  return person.device !== 'second-check' || enrolment.checks > 1
}
