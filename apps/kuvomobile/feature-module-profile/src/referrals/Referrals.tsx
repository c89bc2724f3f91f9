import { MessageScreen, useCopy } from '@kuvo/ui-components'
import { SceneLetter } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { getWppMessage } from './getWppMessage'

const message = getWppMessage('app_profile')

/** Invites somebody to Kuvo, by WhatsApp or wherever one pastes the invitation. */
export function Referrals() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'referrals' })
  const navigation = useKuvoNavigation()
  const { handleWhatsappContact } = useContactSupport()
  const copy = useCopy()

  return (
    <MessageScreen
      handleGoBack={navigation.goBack}
      Scene={SceneLetter}
      title={t('title')}
      description={t('description')}
      actions={
        <>
          {/* Without a number, WhatsApp asks whom to send it to. */}
          <Button.Primary isFullWidth onPress={() => handleWhatsappContact({ phone: undefined, text: message })}>
            {t('send')}
          </Button.Primary>
          <Button.Ghost
            isFullWidth
            onPress={() => void copy(message, { copied: t('copied'), refused: t('not-copied'), position: 'top' })}
          >
            {t('copy')}
          </Button.Ghost>
        </>
      }
    />
  )
}
