import { FeatureLocationsComponents } from '@kuvo/shared-feature-location'
import { SimpleItem } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Loader } from '@kuvo/ui-kit'
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Components } from '../layout/Components'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { useAddressContext } from './AddressContext'
import type { AddressValues } from './addressForm'

/** Which of the places that are called so is meant. */
export function Verification() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.address.verification',
  })
  const { actions, status } = useAddressContext()
  const { events } = useDepositsAccountNavigationContext()
  const { control } = useFormContext<AddressValues>()
  const [formattedAddress, municipality, department] = useWatch({
    control,
    name: ['formattedAddress', 'municipality', 'department'],
  })
  const { Root, Header, Body } = Components.AcquisitionProductLayout
  return (
    <Root>
      <Header onBack={actions.handleCompletionAddress} />
      <Body title={t('title')} description={t('description')}>
        {status.place === 'locating' ? (
          <Loader />
        ) : (
          <FeatureLocationsComponents.AutocompleteSuggestions
            value={[formattedAddress, municipality.label, department.label].join(' ')}
            onSelect={(place) => {
              events.SELECT_ADDRESS_OPTION({ option: 'suggestion' })
              void actions.handleConfirmAddress(place)
            }}
          />
        )}
        <Form.FormMessage>{status.place === 'not-located' && t('not-located')}</Form.FormMessage>
        <SimpleItem
          title={t('not-found')}
          onPress={() => {
            events.SELECT_ADDRESS_OPTION({ option: 'typed' })
            actions.handleSkipVerificationAddress()
          }}
        />
      </Body>
    </Root>
  )
}
