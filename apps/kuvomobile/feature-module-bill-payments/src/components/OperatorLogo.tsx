import { Avatar } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { Image } from 'expo-image'

interface OperatorLogoProps {
  name: string
  logo?: string | null
}

/** Decoration: the name stands beside it. */
export function OperatorLogo({ name, logo }: OperatorLogoProps) {
  const source = { uri: logo ?? undefined }
  const [hasFailed, reportFailure] = usePictureFailure(source)
  if (!logo || hasFailed) return <Avatar.Initials name={name} aria-hidden />
  return <Avatar.Icon aria-hidden icon={<Image alt="" source={source} style={picture} onError={reportFailure} />} />
}

const picture = { width: '100%', height: '100%', borderRadius: 999 } as const
