import { useApolloClient } from '@kuvo/data-access-graphql'
import type { PhotoType } from '@kuvo/shared-bff-util-documents'
import { withTimeout } from '@kuvo/utils'
import { useMutation } from '@tanstack/react-query'
import { useRef } from 'react'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'
import { useIdentityVerificationContext } from '../state/IdentityVerificationContext'
import { deletePhoto, storePhoto } from './photoFile'

const LONGEST_UPLOAD_MS = 60_000
const isStored = (status: number) => status >= 200 && status < 300

interface Photo {
  path: string
  photoType: PhotoType
}

/** Sends one photo of the running verification. A photo that failed on the way goes on from where it was. */
export function useUploadIdentityImage() {
  const gqlClient = useApolloClient()
  const { identityVerificationId, sourceEntity: legalEntity } = useIdentityVerificationContext()
  const call = { gqlClient, legalEntity, identityVerificationId }
  const stored = useRef({ path: '', photoId: '' })

  async function store({ path, photoType }: Photo) {
    const tryOnce = async () => {
      const { photoId, url } = await IdentityVerificationAdapters.getPresignedUrlQuery({ ...call, photoType })
      return { photoId, status: await withTimeout(storePhoto(path, url), LONGEST_UPLOAD_MS) }
    }
    // An address is good for a short while only: on a slow connection it may be over before the photo is there.
    const first = await tryOnce()
    const { photoId, status } = isStored(first.status) ? first : await tryOnce()
    if (!isStored(status)) throw new Error(`The photo could not be stored: ${status}`)
    stored.current = { path, photoId }
  }

  const sending = useMutation({
    mutationFn: async (photo: Photo) => {
      if (stored.current.path !== photo.path) await store(photo)
      const { photoId } = stored.current
      await IdentityVerificationAdapters.AcknowledgePhotoMutation({ ...call, photoType: photo.photoType, photoId })
      // On the web the path is the photo.
      stored.current = { path: '', photoId: '' }
      await deletePhoto(photo.path).catch(() => {})
    },
    gcTime: 0,
  })
  /** For a photo that nobody needs any more. */
  return { ...sending, discardImage: (path: string) => void deletePhoto(path).catch(() => {}) }
}
