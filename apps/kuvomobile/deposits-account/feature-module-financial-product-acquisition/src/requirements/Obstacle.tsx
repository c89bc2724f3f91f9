import { MessageScreen } from '@kuvo/ui-components'
import { SceneDoor } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { useOpenAccount } from '../status/useOpenAccount'
import type { ObstacleKind } from './useObstacle'

/** Why somebody opens no account here. They read so before the first question. */
export function Obstacle({ kind }: { kind: ObstacleKind }) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'obstacle' })
  const { events, leave } = useDepositsAccountNavigationContext()
  const { handleWhatsappContactCF } = useContactSupport()
  const openAccount = useOpenAccount()
  function askWhy() {
    events.SELECT_CF_SUPPORT_CONTACT({ contactDetail: 'Account opening blocked' })
    handleWhatsappContactCF()
  }
  return (
    <MessageScreen
      Scene={kind === 'has-account' ? SceneDoor : undefined}
      title={t(`${kind}.title`)}
      description={t(`${kind}.description`)}
      handleOnClose={leave}
      actions={
        <Button.Primary isFullWidth onPress={kind === 'has-account' ? openAccount : askWhy}>
          {t(`${kind}.action`)}
        </Button.Primary>
      }
    />
  )
}
