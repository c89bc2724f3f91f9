/*
 * Checks that a connection still arrives when whenReady has rejected and the ready event comes
 * later.
 */
import { EventEmitter } from 'node:events'
import { settled } from '@kuvo/util-fake-server'
import { flagService } from './flagService'

/**
 * The name's mock prefix lets Jest's hoisted module factory refer to it.
 */
const mockClient = Object.assign(new EventEmitter(), {
  Event: { SDK_READY: 'ready' },
  whenReady: () => Promise.reject(new Error('timed out')),
})
jest.mock('@splitsoftware/splitio-browserjs', () => ({ SplitFactory: () => ({ client: () => mockClient }) }))

test('flags that come after the service’s own patience has ended still arrive', async () => {
  const arrive = jest.fn()
  void flagService('key')('phone').then(arrive)
  // Lets the rejection pass first, so that a listener is there when the event is emitted.
  await settled()
  expect(arrive).not.toHaveBeenCalled()

  mockClient.emit('ready')
  await settled()
  expect(arrive).toHaveBeenCalledWith(expect.objectContaining({ client: mockClient }))
})
