import { Avatar, type AvatarSize, Icon, IconName } from '@kuvo/ui-kit'

interface MerchantAvatarProps {
  isLoading: boolean
  isError: boolean
  logoUrl: string | null
  name: string | null
  size?: AvatarSize
}

export function MerchantAvatar({ isLoading, isError, logoUrl, name, size = 'md' }: MerchantAvatarProps) {
  if (isLoading || isError || !(logoUrl || name)) {
    return <Avatar.Icon size={size} color="neutral" icon={<Icon name={IconName.Storefront} size={20} />} />
  }
  if (logoUrl) return <Avatar.Image size={size} color="neutral" source={{ uri: logoUrl }} />
  return <Avatar.Initials size={size} color="neutral" name={name} />
}
