import { valibotResolver } from '@hookform/resolvers/valibot'
import { Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { AccountCreationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { NumberField } from '../../fields/NumberField'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'
import { identificationSchema } from './identificationSchema'

const DEFAULT_VALUES = { idType: 'CC', idNumber: '', idTypeConfirmation: 'CC', idNumberConfirmation: '' }

export function AccountCreationIdentificationInput() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-identification-input' })
  const navigation = useKuvoNavigation()
  const { phoneNumber, nationalIdInfo, setNationalIdInfo } = useAccountCreationContext()
  const { redirectToAccountCreationScreen, handleOnClose } = useAccountCreation()
  const idNumber = nationalIdInfo?.nationalIdNumber ?? ''
  const { control, handleSubmit } = useForm({
    defaultValues: { ...DEFAULT_VALUES, idNumber, idNumberConfirmation: idNumber },
    resolver: valibotResolver(identificationSchema(t, phoneNumber.slice(-10))),
  })
  const styles = useStyles()

  const onSubmit = handleSubmit((values) => {
    setNationalIdInfo({ nationalIdType: values.idType, nationalIdNumber: values.idNumber })
    redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_ADDITIONAL_INFO_FORM)
  })

  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleGoBack={navigation.goBack}
      handleOnClose={handleOnClose}
      footer={
        <Button.Primary isFullWidth onPress={() => onSubmit()}>
          {t('actions.continue')}
        </Button.Primary>
      }
    >
      <Form.Root style={styles.form}>
        <NumberField
          control={control}
          name="idNumber"
          prefix={t('form.id-type.short')}
          prefixLabel={t('form.id-type.label')}
          label={t('form.id-number.label')}
          placeholder={t('form.id-number.placeholder')}
          autoFocus
          autoComplete="off"
          returnKeyType="next"
        />
        <NumberField
          control={control}
          name="idNumberConfirmation"
          prefix={t('form.id-type.short')}
          prefixLabel={t('form.id-type-confirmation.label')}
          label={t('form.id-number-confirmation.label')}
          placeholder={t('form.id-number-confirmation.placeholder')}
          autoComplete="off"
          onSubmitEditing={() => onSubmit()}
        />
      </Form.Root>
    </Layout>
  )
}

const useStyles = makeStyles((theme) => ({ form: { gap: theme.Spacing12 } }))
