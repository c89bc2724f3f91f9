import { PSEMiniLogoImage } from '@kuvo/ui-components'
import { Avatar, Icon, IconName } from '@kuvo/ui-kit'
import { BNPL_ZUVERI_PAYMENT_METHOD_ID, PSE_PAYMENT_METHOD_ID } from './constants'

export function PaymentMethodIcon({ method: { id } }: { method: { id: string } }) {
  if (id === PSE_PAYMENT_METHOD_ID) return <Avatar.Image size="xs" source={PSEMiniLogoImage} />
  const name = id === BNPL_ZUVERI_PAYMENT_METHOD_ID ? IconName.Coin : IconName.Coins
  return <Avatar.Icon size="xs" color="neutral" icon={<Icon name={name} size={20} />} />
}
