import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Layout } from '../../layout/Layout'
import { Heading } from '../../layout/parts'
import { linesOf } from './addresses'
import { usePhysicalCardDeliveryAddressFormContext } from './PhysicalCardDeliveryAddressFormContext'

export function Confirmation() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-delivery-address-form',
  })
  const { confirmed, navigateToFillingAddress, handleSubmit } = usePhysicalCardDeliveryAddressFormContext()
  const { street, place } = linesOf(confirmed)
  return (
    <>
      <Layout.Body>
        <Heading title={t('confirmation.title')}>{t('confirmation.subtitle')}</Heading>
        <View>
          <Text.Title variant="body">{street}</Text.Title>
          <Text.Body>{place}</Text.Body>
        </View>
      </Layout.Body>
      <Layout.Footer>
        <Button.Ghost isFullWidth onPress={navigateToFillingAddress}>
          {t('button.edit')}
        </Button.Ghost>
        <Button.Primary isFullWidth disabled={!confirmed} onPress={handleSubmit}>
          {t('button.submit')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}
