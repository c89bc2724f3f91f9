import { AvatarType } from '@kuvo/shared-bff-util-documents'
import { mapAvatarColor } from '@kuvo/shared-feature-deposits-account'
import { Avatar, AvatarSizes, Icon } from '@kuvo/ui-kit'
import type { TransactionNode } from '../data/adapters'

type TransactionAvatar = NonNullable<NonNullable<TransactionNode['metadata']>['avatar']>

/** What the server chose for a movement; what this version of the app can't draw looks as usual. */
export function TransactionItemAvatar({ type, color, size, source, name, icon }: TransactionAvatar) {
  const look = { color: mapAvatarColor(color), size: AvatarSizes.find((known) => known === size) }
  if (type === AvatarType.Image) return <Avatar.Image {...look} source={{ uri: source ?? undefined }} />
  if (type === AvatarType.Initials) return <Avatar.Initials {...look} name={name ?? ''} />
  return <Avatar.Icon {...look} icon={<Icon name={icon ?? ''} size={20} color={look.color} intensity="700" />} />
}
