import { Button, snackbar } from '@kuvo/ui-kit'
import {
  FeatureModuleDepositsPocketsRoutes as Routes,
  useIsInSight,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useUpdatePocket } from '../data/changes'
import { UpdatePocketException } from '../data/exceptions'
import { reasonOf } from '../data/refusals'
import { Failure } from '../flow/Failure'
import { NameStep } from '../flow/NameStep'
import { usePocketsContext } from '../flow/PocketsContext'

/** The last step of another name or category. */
export function EditPocketName() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.edit-pocket-name' })
  const { pocketId } = useKuvoRoute<{ pocketId: string }>().params
  const { editForm } = usePocketsContext()
  const { mutate, isPending, error } = useUpdatePocket()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()

  function finish() {
    snackbar({ description: t('done') })
    if (isInSight()) navigation.popTo(Routes.POCKET_DETAIL, { pocketId })
  }
  const save = editForm.handleSubmit((look) => mutate({ accountId: pocketId, ...look }, { onSuccess: finish }))
  const failure = error instanceof UpdatePocketException && !isPending ? reasonOf(error.cause) : undefined
  return (
    <NameStep title={t('title')} control={editForm.control} name="name" onSubmit={() => void save()}>
      {failure && <Failure isUnknown={failure.context === 'unknown'} description={t('failed', failure)} />}
      <Button.Primary isFullWidth isLoading={isPending} onPress={() => void save()}>
        {t('cta')}
      </Button.Primary>
    </NameStep>
  )
}
