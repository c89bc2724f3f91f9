import { OriginationContext, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { Header } from '../layout/Header'
import { Heading } from '../layout/Heading'
import { ScreenLayout } from '../layout/ScreenLayout'

/** Where whoever left an application takes it up again. */
export function AlreadyApplicationInCourse() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'already-in-course' })
  const { handleExit, isLoading, isPollingActive } = use(OriginationContext)
  const { createPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  const isBusy = isLoading || isPollingActive
  return (
    <ScreenLayout
      header={<Header handleExit={handleExit} />}
      footer={
        <>
          <Form.FormMessage>{createPreapprovalMutation.isError && !isBusy && t('failed')}</Form.FormMessage>
          <Button.Primary isFullWidth isLoading={isBusy} onPress={() => createPreapprovalMutation.mutate()}>
            {t('go-on')}
          </Button.Primary>
        </>
      }
    >
      <Heading title={t('title')} description={t('description')} />
    </ScreenLayout>
  )
}
