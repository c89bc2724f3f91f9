import { valibotResolver } from '@hookform/resolvers/valibot'
import { FormField, Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { AccountCreationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'
import { namesSchema } from './namesSchema'

const fields = [
  { name: 'firstName', key: 'first-name', autoComplete: 'given-name' },
  { name: 'middleName', key: 'middle-name', autoComplete: 'additional-name' },
  { name: 'lastName', key: 'last-name', autoComplete: 'family-name' },
  { name: 'secondLastName', key: 'second-last-name', autoComplete: 'off' },
] as const

export function AccountCreationAdditionalDataForm() {
  const { t } = useTranslation('feature-journey-identity')
  const navigation = useKuvoNavigation()
  const { userInfo, setUserInfo } = useAccountCreationContext()
  const { redirectToAccountCreationScreen, handleOnClose } = useAccountCreation()
  const { control, handleSubmit } = useForm({
    defaultValues: {
      firstName: userInfo?.firstName ?? '',
      middleName: userInfo?.middleNames ?? '',
      lastName: userInfo?.firstLastName ?? '',
      secondLastName: userInfo?.secondLastName ?? '',
    },
    resolver: valibotResolver(namesSchema(t)),
  })
  const styles = useStyles()

  const onSubmit = handleSubmit(({ firstName, middleName, lastName, secondLastName }) => {
    setUserInfo({ firstName, middleNames: middleName, firstLastName: lastName, secondLastName })
    redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_VERIFY_IDENTITY)
  })

  return (
    <Layout
      title={t('user-creation-form.title')}
      description={t('user-creation-form.description')}
      handleGoBack={navigation.goBack}
      handleOnClose={handleOnClose}
      footer={
        <Button.Primary isFullWidth onPress={() => onSubmit()}>
          {t('user-creation-form.actions.continue')}
        </Button.Primary>
      }
    >
      <Form.Root style={styles.form}>
        {fields.map(({ name, key, autoComplete }, index) => (
          <FormField
            key={name}
            control={control}
            name={name}
            label={t(`user-creation-form.form.${key}.label`)}
            autoFocus={index === 0}
            autoCapitalize="words"
            autoCorrect={false}
            autoComplete={autoComplete}
            {...(index === fields.length - 1 && { returnKeyType: 'done', onSubmitEditing: () => onSubmit() })}
          />
        ))}
      </Form.Root>
    </Layout>
  )
}

const useStyles = makeStyles((theme) => ({ form: { gap: theme.Spacing16 } }))
