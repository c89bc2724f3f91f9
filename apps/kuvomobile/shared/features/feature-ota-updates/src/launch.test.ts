/*
 * Checks, case by case, which event a start gives when the script that ran last is set beside the
 * running one.
 */
import { launchEvent } from './launch'

/**
 * The instants decide between cases: going from 200 back to 100 is a rollback, while 300 without
 * an update id is a newer release and gives no event.
 */
const installed = { updateId: null, createdAt: 100, isRecovery: false }
const update = { updateId: 'u-1', createdAt: 200, isRecovery: false }

test.each([
  ['the first start of an installation', undefined, installed, undefined],
  ['the first start of an update', installed, update, 'OTA_UPDATE_APPLIED'],
  ['its next start', update, update, undefined],
  ['a return to the installed script', update, installed, 'OTA_UPDATE_ROLLBACK'],
  ['a recovery from an update that never ran', installed, { ...installed, isRecovery: true }, 'OTA_UPDATE_ROLLBACK'],
  ['a newer release from the store', update, { ...installed, createdAt: 300 }, undefined],
])('%s', (_, last, running, event) => {
  expect(launchEvent(last, running)).toBe(event)
})
