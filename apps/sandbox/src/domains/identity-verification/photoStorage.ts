import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { badInput } from '../../core/errors.ts'
import type { Photo, PhotoType, Verification } from './verifications.ts'

const VALID_MS = 60_000
const LARGEST = 10_000_000

/** Each address takes one photo. Whoever holds it may write, and nobody may read. */
const openings = new Map<string, Photo>()

export function openingFor(verification: Verification, type: PhotoType, host: string | null) {
  const photoId = randomUUID()
  const signature = randomUUID()
  const photo: Photo = { type, expiresAt: Date.now() + VALID_MS, isAcknowledged: false }
  verification.photos.set(photoId, photo)
  openings.set(`${photoId} ${signature}`, photo)
  return { photoId, url: `http://${host}/identity-photos/${photoId}?signature=${signature}` }
}

export function arrivedPhoto({ photos }: Verification, type: PhotoType, photoId: string) {
  const photo = photos.get(photoId)
  if (!photo?.bytes || photo.type !== type) throw badInput('This photo has not arrived')
  return photo
}

export function photoStorage(app: Hono) {
  app.put('/identity-photos/:photoId', async (context) => {
    const address = `${context.req.param('photoId')} ${context.req.query('signature')}`
    const photo = openings.get(address)
    if (!photo || photo.expiresAt < Date.now()) return context.json({ message: 'Request has expired' }, 403)
    if (context.req.header('content-type') !== 'image/jpeg') return context.json({ message: 'Not a photo' }, 415)
    const bytes = await context.req.arrayBuffer()
    if (bytes.byteLength === 0 || bytes.byteLength > LARGEST) return context.json({ message: 'Wrong size' }, 400)
    photo.bytes = bytes
    openings.delete(address)
    return context.body(null, 200)
  })
}
