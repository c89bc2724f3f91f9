import type { Domain } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'
import { type Device, enrolDevice, isEnrolled, registerDevice, state } from './state.ts'

export default {
  state,

  flags: { REGISTER_SECURE_DEVICE_RELEASE: 'on', ENABLE_SECURE_DEVICE_V2_UI_RELEASE: 'on' },

  resolvers: {
    Query: {
      getSecureDevice: (_, __, { person, stateOf }) => {
        const { devices, enrolment } = stateOf(state, person)
        const device = devices.find(({ deviceId }) => deviceId === enrolment?.deviceId)
        return device && { ...device, ...enrolment, lastUpdateType: 'ENROLLMENT', status: 'ENROLLED' }
      },
      getUserIdvOptions: (_, __, { person }) => (person.device === 'unknown' ? null : { idvType: 'HARD' }),
      getUserEnrolledDevice: (_, __, { person, stateOf }) => stateOf(state, person).enrolment?.deviceId,
      getUserSecureDevice: (_, __, { person, stateOf }) => {
        const device = stateOf(state, person).devices.at(-1)
        return device && { ...device, status: statusOf(isEnrolled(person, device.deviceId)) }
      },
      isDeviceEnrolledForCurrentUser: (_, { deviceId }: { deviceId: string }, { person }) => {
        if (!deviceId) throw badInput('The device id is empty')
        if (person.device === 'unknown') throw notFound('Device not found')
        return isEnrolled(person, deviceId, 'counts')
      },
    },

    Mutation: {
      createUserSecureDevice: (_, { createUserSecureDeviceInput: device }, { person, headers }) => {
        registerDevice(person, device, headers)
        return { received: true }
      },
      // Enrols nothing: that takes an identity verification.
      registerSecureDevice: (_, { registerSecureDeviceInput: device }, { person, headers, idempotencyKey: _key }) => {
        const { deviceId } = registerDevice(person, device, headers)
        const enrolled = isEnrolled(person, deviceId)
        return { deviceId, userId: person.id, isEnrolled: enrolled, status: statusOf(enrolled) }
      },
      updateSecureDeviceEnrollmentV2: (_, { updateSecureDeviceEnrollmentInput: input }, { person }) => {
        const { deviceId, identityVerificationId }: Pick<Device, 'deviceId'> & { identityVerificationId: string } =
          input
        enrolDevice(person, identityVerificationId, deviceId)
        return { deviceId, userId: person.id, isEnrolled: isEnrolled(person, deviceId) }
      },
    },
  },
} satisfies Domain

const statusOf = (enrolled: boolean) => (enrolled ? 'ENROLLED' : 'REGISTERED')
