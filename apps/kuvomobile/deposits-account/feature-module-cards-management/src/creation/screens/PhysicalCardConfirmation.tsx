import { Touchable } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { contextFor } from '../../layout/contextFor'
import { Layout } from '../../layout/Layout'
import { Heading, IconBox } from '../../layout/parts'
import { linesOf } from '../address/addresses'
import { useCardsManagementContext } from '../CardsManagementContext'
import { useCreateCardAndShow } from './CardInfo'

const [PhysicalCardConfirmationProvider, usePhysicalCardConfirmation] = contextFor(() => {
  const { form, options, isPending } = useCardsManagementContext()
  const navigation = useKuvoNavigation()
  const [cardType, address] = useWatch({ control: form.control, name: ['cardType', 'address'] })
  const option = options.find(({ type }) => type === cardType)
  return {
    cardTypeName: option?.name ?? '',
    cardFee: option?.fee ?? '',
    address,
    handleCreatePhysicalCard: useCreateCardAndShow(Routes.PHYSICAL_CARD_FEEDBACK),
    handleEditAddress: () => navigation.navigate(Routes.PHYSICAL_CARD_DELIVERY_ADDRESS_SELECTION),
    isPending,
  }
}, 'usePhysicalCardConfirmation must be used within a PhysicalCardConfirmationProvider')

export const PhysicalCardConfirmation = () => (
  <PhysicalCardConfirmationProvider>
    <PhysicalCardConfirmationContent />
  </PhysicalCardConfirmationProvider>
)

/** The last look at what is asked for, what it costs and where it goes. */
function PhysicalCardConfirmationContent() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-confirmation',
  })
  const { cardTypeName, cardFee, address, handleCreatePhysicalCard, handleEditAddress, isPending } =
    usePhysicalCardConfirmation()
  const styles = useStyles()
  const { street, place } = linesOf(address)
  return (
    <>
      <Layout.Body>
        <IconBox name={IconName.CreditCardAlt} />
        <Heading title={t('title')}>{t('subtitle')}</Heading>
        <View style={styles.rows}>
          <View style={styles.row}>
            <View style={styles.content}>
              <Text.Legal>{t('card')}</Text.Legal>
              <Text.Title variant="body">{cardTypeName}</Text.Title>
              <Text.Body>{cardFee}</Text.Body>
            </View>
          </View>
          <Touchable
            disabled={isPending}
            aria-label={[t('address'), street, place, t('edit')].join(', ')}
            onPress={handleEditAddress}
            style={styles.row}
          >
            <View style={styles.content}>
              <Text.Legal>{t('address')}</Text.Legal>
              <Text.Title variant="body">{street}</Text.Title>
              <Text.Body>{place}</Text.Body>
            </View>
            <Icon name={IconName.PencilSimple} size={24} color="kuvo" intensity="700" />
          </Touchable>
        </View>
        <View style={styles.disclaimer}>
          <Icon name={IconName.Info} size={24} />
          <Text.Body style={styles.content}>{t('disclaimer')}</Text.Body>
        </View>
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth isLoading={isPending} onPress={() => void handleCreatePhysicalCard()}>
          {t('button.create')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  rows: { gap: theme.Spacing12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
  },
  content: { flex: 1, gap: theme.Spacing4 },
  disclaimer: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
