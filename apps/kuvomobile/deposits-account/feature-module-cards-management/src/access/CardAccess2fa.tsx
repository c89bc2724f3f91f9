import { Loading } from '@kuvo/deposits-ui-components'
import { AccountProcessType } from '@kuvo/shared-bff-util-documents'
import { LoadFailed } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { Layout } from '../layout/Layout'
import { useCardAccess2fa } from './useCardAccess2fa'

/** Stands before a card's secrets while their person shows who they are. */
export function CardAccess2fa() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-access-2fa',
  })
  const { type, isBlocked, retry, leave } = useCardAccess2fa()
  if (!isBlocked) return <Loading title={type === AccountProcessType.ViewDebitCardDetails ? t('title') : ''} />
  return (
    <>
      <LoadFailed title={t('blocked.title')} description={t('blocked.description')} onRetry={retry} />
      <Layout.Footer>
        <Button.Ghost isFullWidth onPress={leave}>
          {t('blocked.leave')}
        </Button.Ghost>
      </Layout.Footer>
    </>
  )
}
