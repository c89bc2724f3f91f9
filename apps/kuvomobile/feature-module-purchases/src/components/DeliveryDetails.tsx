import { IconName, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { TitledCard } from './TitledCard'

interface DeliveryDetailsProps {
  name?: string | null
  address?: string | null
}

export function DeliveryDetails({ name, address }: DeliveryDetailsProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.delivery-details' })
  return (
    <TitledCard icon={IconName.Distance} title={t('title')}>
      <View>
        <Text.Title variant="group">{name}</Text.Title>
        <Text.Body>{address}</Text.Body>
      </View>
    </TitledCard>
  )
}
