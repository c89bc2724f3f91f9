/*
 * Lays out the page on which an address is added or changed. The hook holds the form, the lists
 * and the saving, and this screen hands them on to the fields, the button and the notices. When a
 * list couldn't be read, a retry notice appears above the form, which stays where it is.
 */
import { Layout, RetryNotice } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { AddressForm } from './AddressForm'
import { AddressFormAlertsContainer } from './AddressFormAlertsContainer'
import { useAddressManagementForm } from './useAddressManagementForm'

export function AddressManagementFormScreen() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management-form' })
  const navigation = useKuvoNavigation()
  const { form, lists, isEditMode, isSaving, hasSubmitError, save } = useAddressManagementForm()
  // Takes out what isn't a list, so that the rest is just what AddressForm expects to have spread
  // into it.
  const { hasFailed, readAgain, ...data } = lists
  return (
    <Layout
      title={t(isEditMode ? 'edit-title' : 'add-title')}
      handleGoBack={navigation.goBack}
      footer={
        <>
          {/* Beside the button: whoever has just pressed it is looking there. */}
          <AddressFormAlertsContainer hasSubmitError={hasSubmitError} isEditMode={isEditMode} />
          <Button.Primary isFullWidth isLoading={isSaving} onPress={save}>
            {t('save')}
          </Button.Primary>
        </>
      }
    >
      {hasFailed && (
        <RetryNotice onRetry={readAgain}>
          <Text.Body>{t('lists-failed')}</Text.Body>
        </RetryNotice>
      )}
      <AddressForm form={form} {...data} />
    </Layout>
  )
}
