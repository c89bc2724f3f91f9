import { FeatureLocationsComponents } from '@kuvo/shared-feature-location'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, IconName, RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useClientInformationAddress } from '../../data/address'
import { contextFor } from '../../layout/contextFor'
import { Layout } from '../../layout/Layout'
import { Heading, IconBox } from '../../layout/parts'
import { useCardsManagementContext, useIsFormComplete } from '../CardsManagementContext'
import { emptyAddress } from '../CreateCardSchema'
import { fromStored } from './addresses'

const useTexts = () =>
  useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-delivery-address-selection',
  })

const [PhysicalCardDeliveryAddressSelectionProvider, usePhysicalCardDeliveryAddressSelection] = contextFor(() => {
  const { form } = useCardsManagementContext()
  const navigation = useKuvoNavigation()
  const stored = useClientInformationAddress()
  return {
    addresses: stored.data ?? [],
    isLoading: stored.isLoading,
    stored,
    addNewAddress() {
      form.setValue('address', emptyAddress)
      navigation.navigate(Routes.PHYSICAL_CARD_DELIVERY_ADDRESS_FORM)
    },
    confirmAddress: () => navigation.navigate(Routes.PHYSICAL_CARD_CONFIRMATION),
  }
}, 'usePhysicalCardDeliveryAddressSelection must be used within an PhysicalCardDeliveryAddressSelectionProvider')

export const PhysicalCardDeliveryAddressSelection = () => (
  <PhysicalCardDeliveryAddressSelectionProvider>
    <PhysicalCardDeliveryAddressSelectionContent />
  </PhysicalCardDeliveryAddressSelectionProvider>
)

/** Where the card goes: to the address that is known, or to another one. */
function PhysicalCardDeliveryAddressSelectionContent() {
  const { t } = useTexts()
  const { form } = useCardsManagementContext()
  const { isLoading, stored, addNewAddress, confirmAddress } = usePhysicalCardDeliveryAddressSelection()
  const isComplete = useIsFormComplete(form)
  const styles = useStyles()
  return (
    <>
      <Layout.Body>
        <IconBox name={IconName.CreditCardAlt} />
        <Heading title={t('title')} />
        <Button.Secondary
          size="sm"
          iconLeft={<Icon name={IconName.Add} size={16} color="kuvo" intensity="700" />}
          onPress={addNewAddress}
          style={styles.add}
        >
          {t('button.add-address')}
        </Button.Secondary>
        {isLoading ? <UiStates.Loading /> : <UiStates.Optimal />}
        <FeatureLocationsComponents.FailedLists lists={[stored]} text={t('failed')} />
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth disabled={!isComplete || isLoading} onPress={confirmAddress}>
          {t('button.submit')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}

const Loading = () => <Skeleton colorScheme="neutral_strong" style={useStyles().placeholder} />

function AddressCardList() {
  const { t } = useTexts()
  const { form } = useCardsManagementContext()
  const { addresses } = usePhysicalCardDeliveryAddressSelection()
  const { field } = useController({ control: form.control, name: 'address' })
  if (addresses.length === 0) return null
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t('title')}>
      {addresses.map(fromStored).map((address) => (
        <AddressCard
          key={address.formattedAddress}
          formattedAddress={address.formattedAddress}
          additionalInformation={address.additionalInformation}
          municipality={address.municipality.label}
          department={address.department.label}
          // One that was written and found nowhere has no id.
          isSelected={
            field.value?.googlePlaceApiId === address.googlePlaceApiId &&
            field.value?.formattedAddress === address.formattedAddress
          }
          onValueChange={() => field.onChange(address)}
        />
      ))}
    </View>
  )
}

const UiStates = { Loading, Optimal: AddressCardList }

interface AddressCardProps {
  formattedAddress: string
  additionalInformation?: string
  municipality: string
  department: string
  isSelected: boolean
  onValueChange: (value: string) => void
}

function AddressCard({
  formattedAddress,
  additionalInformation,
  municipality,
  department,
  isSelected,
  onValueChange,
}: AddressCardProps) {
  const styles = useStyles()
  const street = [formattedAddress, additionalInformation].filter(Boolean).join('\n')
  return (
    <RadioButton
      value={formattedAddress}
      checked={isSelected}
      onValueChange={onValueChange}
      accessibilityLabel={`${street}, ${municipality}, ${department}`}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={styles.words}>
        <Text.Title variant="group" intensity={isSelected ? 'strong' : 'default'}>
          {street}
        </Text.Title>
        <Text.Body>{`${municipality}, ${department}`.replace(/\.?$/, '.')}</Text.Body>
      </View>
    </RadioButton>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  add: { alignSelf: 'flex-start' },
  placeholder: { width: '100%', height: 86 },
  card: {
    width: '100%',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
  },
  selected: { backgroundColor: colors.neutral[50] },
  words: { flex: 1, gap: theme.Spacing4 },
}))
