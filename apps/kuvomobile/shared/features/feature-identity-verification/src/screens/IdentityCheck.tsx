import { MessageScreen } from '@kuvo/ui-components'
import { SceneIdCard } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useIdentityCheck } from './useIdentityCheck'

/** Stands where the photos of card and face will be taken: the server decides by what it knows. */
export function IdentityCheck() {
  const { t } = useTranslation('feature-identity-verification', { keyPrefix: 'identity-check' })
  const { state, check, giveUp } = useIdentityCheck()
  const isOver = state === 'rejected' || state === 'failed'
  return (
    <MessageScreen
      handleOnClose={giveUp}
      Scene={isOver ? undefined : SceneIdCard}
      title={t(`${state}.title`)}
      description={t(`${state}.description`)}
      actions={
        <>
          <Button.Primary isFullWidth isLoading={state === 'checking'} onPress={check}>
            {t(isOver ? 'retry' : 'check')}
          </Button.Primary>
          {isOver && (
            <Button.Ghost isFullWidth onPress={giveUp}>
              {t('leave')}
            </Button.Ghost>
          )}
        </>
      }
    />
  )
}
