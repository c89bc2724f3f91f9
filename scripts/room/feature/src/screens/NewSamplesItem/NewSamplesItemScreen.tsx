/*
 * Shows a form with one name and saves it as a new item. Validation runs first, so an empty name
 * never reaches the server; a failed request leaves the form as it was, with a message above the
 * button, and a successful one confirms and goes back.
 */
import { valibotResolver } from '@hookform/resolvers/valibot'
import { FormField, Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, snackbar } from '@kuvo/ui-kit'
import { useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { nonEmpty, object, pipe, string, trim } from 'valibot'
import { useAddSamplesItem } from '../../data/samples'

export function NewSamplesItemScreen() {
  const { t } = useTranslation('feature-module-samples', { keyPrefix: 'new' })
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  // Trimming comes before the check, so '   ' is refused and ' Tres ' is submitted as 'Tres'.
  const { control, handleSubmit } = useForm({
    defaultValues: { name: '' },
    resolver: valibotResolver(object({ name: pipe(string(), trim(), nonEmpty(t('name.empty'))) })),
  })
  const { mutate: add, isPending, isError } = useAddSamplesItem()
  const submit = handleSubmit((item) =>
    add(item, {
      onSuccess: () => {
        snackbar({ description: t('done') })
        // Someone may have moved to another screen while this was saving, and going back would
        // then close that one.
        if (isInSight()) navigation.goBack()
      },
    }),
  )

  return (
    <Layout
      title={t('title')}
      handleGoBack={navigation.goBack}
      footer={
        <>
          <Form.FormMessage>{isError && t('failed')}</Form.FormMessage>
          <Button.Primary isFullWidth isLoading={isPending} onPress={() => submit()}>
            {t('save')}
          </Button.Primary>
        </>
      }
    >
      <Form.Root>
        <FormField control={control} name="name" label={t('name.label')} autoFocus returnKeyType="done" />
      </Form.Root>
    </Layout>
  )
}
