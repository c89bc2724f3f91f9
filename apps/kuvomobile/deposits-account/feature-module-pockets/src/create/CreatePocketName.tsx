import { Button } from '@kuvo/ui-kit'
import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { NameStep } from '../flow/NameStep'
import { usePocketsContext } from '../flow/PocketsContext'

/** The screen decides when the name is good enough to go on. */
export function useCreatePocketName() {
  const { createForm: form } = usePocketsContext()
  const navigation = useKuvoNavigation()
  return { form, handleSubmit: () => navigation.navigate(Routes.CREATE_POCKET_AMOUNT) }
}

export function CreatePocketName() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.create-pocket-name' })
  const { form, handleSubmit } = useCreatePocketName()
  async function goOn() {
    if (!(await form.trigger('name', { shouldFocus: true }))) return
    form.setValue('name', form.getValues('name').trim())
    handleSubmit()
  }
  return (
    <NameStep title={t('title')} control={form.control} name="name" onSubmit={() => void goOn()}>
      <Button.Primary isFullWidth testID="name-continue-button" onPress={() => void goOn()}>
        {t('cta')}
      </Button.Primary>
    </NameStep>
  )
}
