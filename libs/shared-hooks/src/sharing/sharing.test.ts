import { openIntentionsOf } from '@kuvo/data-access-graphql'
import { fakeServer } from '@kuvo/util-fake-server'
import { delay } from '@kuvo/utils'
import { captureRef, captureScreen } from 'react-native-view-shot'
import { readFileBase64 } from './files'
import { shareFile } from './shareFile'
import { sharePDF } from './sharePDF'
import { shareText } from './shareText'
import { useCaptureScreen } from './useCaptureScreen'
import { useShareLinks } from './useShareLinks'

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(), captureScreen: jest.fn() }))
jest.mock('./shareFile')
jest.mock('./shareText')
const server = fakeServer()
const address = 'https://documents.example/7'

const style = { remove: jest.fn() }
let events: string[]
beforeEach(() => {
  // These tests run without a page.
  Object.assign(globalThis, { document: { createElement: () => style, head: { appendChild: () => style } } })
  events = []
  jest.mocked(shareFile).mockImplementation(async (path) => {
    events.push(`open ${path}: ${atob(await readFileBase64(path))}`)
    await delay(5)
    events.push('closed')
  })
})

test('documents are shared one after another, each there for the other app until the next', async () => {
  server.rest('GET', address, server.status(200, 'PDF 1'))
  server.rest('GET', `${address}/8`, server.status(200, 'PDF 2'))
  await Promise.all([sharePDF(address, 'Paz y salvo'), sharePDF(`${address}/8`, '../Año 2024.pdf')])
  expect(events).toEqual(['open Paz y salvo.pdf: PDF 1', 'closed', 'open ..-Año 2024.pdf: PDF 2', 'closed'])
  expect(atob(await readFileBase64('..-Año 2024.pdf'))).toBe('PDF 2')
  await expect(readFileBase64('Paz y salvo.pdf')).rejects.toThrow('no file')
})

test('an error page is no document, and a failure leaves nothing behind and holds nobody up', async () => {
  server.rest('GET', address, server.status(403, '<html>expired</html>'))
  await expect(sharePDF(address, 'a')).rejects.toThrow('403')
  expect(events).toEqual([])

  server.rest('GET', address, server.status(200, 'PDF'))
  jest.mocked(shareFile).mockRejectedValueOnce(new Error('no app'))
  const [failed, next] = await Promise.allSettled([sharePDF(address, 'a'), sharePDF(address, 'b')])
  expect([failed.status, next.status]).toEqual(['rejected', 'fulfilled'])
  await expect(readFileBase64('a.pdf')).rejects.toThrow('no file')
})

test('a document that arrives after its person has logged out is shown to nobody, and doesn’t stay', async () => {
  server.rest('GET', address, () => {
    openIntentionsOf(undefined)
    return server.status(200, 'PDF')
  })
  await expect(sharePDF(address, 'a')).rejects.toThrow('session is over')
  expect(events).toEqual([])
  await expect(readFileBase64('a.pdf')).rejects.toThrow('no file')
})

test('a picture of the screen is shared, or of a part of it', async () => {
  server.rest('GET', 'https://picture.example/', server.status(200, 'JPG'))
  jest.mocked(captureScreen).mockResolvedValue('https://picture.example/')
  await useCaptureScreen().takeCaptureAndShare()
  expect(captureScreen).toHaveBeenCalledWith(expect.objectContaining({ format: 'jpg', quality: 0.8 }))
  expect(events).toEqual(['open Kuvo.jpg: JPG', 'closed'])

  const part = { current: null }
  jest.mocked(captureRef).mockResolvedValue('https://picture.example/')
  await useCaptureScreen().takeCaptureAndShare({ part })
  expect(captureRef).toHaveBeenCalledWith(part, expect.objectContaining({ format: 'jpg' }))
  expect(captureScreen).toHaveBeenCalledTimes(1)
  expect(style.remove).toHaveBeenCalledTimes(2)
})

test('a link that can’t be shared fails nobody', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation()
  jest.mocked(shareText).mockRejectedValue(new Error('no app'))
  await expect(useShareLinks().shareLink('Mira esto')).resolves.toBeUndefined()
  expect(error.mock.calls).toEqual([['[use-share-files]: Error sharing the link: no app']])
})
