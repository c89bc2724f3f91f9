import { FeatureLocationsComponents } from '@kuvo/shared-feature-location'
import { SimpleItem } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { Layout } from '../../layout/Layout'
import { Heading } from '../../layout/parts'
import { usePhysicalCardDeliveryAddressFormContext } from './PhysicalCardDeliveryAddressFormContext'

/** The real places that the address may mean. */
export function Selection() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-delivery-address-form.verification',
  })
  const { form, handleConfirmAddress, skipVerificationAddress } = usePhysicalCardDeliveryAddressFormContext()
  // Nothing is written while this shows.
  const { formattedAddress, department, municipality } = form.getValues('address')
  return (
    <Layout.Body>
      <Heading title={t('title')}>{t('subtitle')}</Heading>
      <FeatureLocationsComponents.AutocompleteSuggestions
        value={[formattedAddress, department.label, municipality.label].filter(Boolean).join(' ')}
        onSelect={handleConfirmAddress}
      />
      <SimpleItem name="not-found" title={t('not-found')} onPress={skipVerificationAddress} />
    </Layout.Body>
  )
}
