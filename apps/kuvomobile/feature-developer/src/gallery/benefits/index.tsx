import { BenefitsBadgeVariant, buildZeroPercentBenefit, Incentives } from '@kuvo/shared-feature-benefits'
import { type LendingIncentive, type MarketplaceOffer, mockStore } from '@kuvo/shared-state'
import { CustomBottomSheetProvider } from '@kuvo/ui-components'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Provider } from 'react-redux'
import { Note, Row, Section } from '../Section'

const { BenefitsAlert, BenefitsBadge, BenefitsBanner, ElevateBenefitsAlert } = Incentives

const intro = buildZeroPercentBenefit({
  isEligible: true,
  installments: 3,
  minEligibleAmount: 100_000,
  maxEligibleAmount: 2_000_000,
  type: 'ZERO_PERCENT',
})
const expiresAt = new Date(Date.now() + 25 * 86_400_000).toISOString()
const cupo: LendingIncentive = { ...intro, type: 'CUPO', maxInstallment: 6, expiresAt }
const elevate: LendingIncentive = { ...cupo, type: 'ELEVATE', isElevate: true, maxInstallment: 12 }

type Template = MarketplaceOffer['incentives'][number]['components'][number]['templates'][number]
const entry = (type: LendingIncentive['type'], description: string, title: string): Template['content'][number] => ({
  type,
  title,
  description,
  icon: type === 'ELEVATE' ? 'crown-simple' : null,
  expiration: 'Válido hasta el {{expiresAt}}',
  terms: 'Aplican <a>términos y condiciones</a>.',
  termsLink: 'https://kuvo.example/terminos',
  content: null,
})

const content = [
  entry('INTRO', '<b>{{maxInstallment}} cuotas sin interés</b> en tu primera compra', 'Tu primera compra'),
  entry('CUPO', '<b>{{maxInstallment}} cuotas sin interés</b> con tu cupo', 'Con tu cupo'),
  entry('ELEVATE', '<b>{{maxInstallment}} cuotas sin interés</b> por ser Elevate', 'Cliente Elevate'),
]
const templates = (['SINGLE', 'MULTI'] as const).map((type) => ({ type, content }))
const marketplaceOffer: MarketplaceOffer = {
  zeroPercentOffer: null,
  incentives: [
    { screenName: 'SHOP', components: [{ name: 'incentives-banner', description: null, templates }] },
    {
      screenName: 'GENERAL',
      components: [{ name: 'incentives-awareness', description: 'Así puedes pagar hoy', templates }],
    },
  ],
}
const store = mockStore({ auth: { role: 'CLIENT_USER', marketplaceOffer } })

export default function BenefitsPage() {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  return (
    <View style={{ height }}>
      <Provider store={store}>
        <ModalProvider>
          <CustomBottomSheetProvider>
            <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
              <Section title="Ventajas">
                <View testID="opens-one">
                  <BenefitsAlert screenName="SHOP" incentives={[cupo]} />
                </View>
                <View testID="opens-several">
                  <BenefitsAlert screenName="SHOP" incentives={[cupo, elevate]} />
                </View>
                <BenefitsAlert screenName="SHOP" incentives={[intro]} variant="tile" />
                <Note>Sin textos del servidor no hay aviso:</Note>
                <BenefitsAlert screenName="OTHER" incentives={[cupo]} />
              </Section>
              <Section title="Clientes Elevate">
                <View testID="opens-sheet">
                  <ElevateBenefitsAlert screenName="SHOP" incentives={[elevate]} />
                </View>
                <ElevateBenefitsAlert
                  screenName="SHOP"
                  incentives={[elevate]}
                  badgeMessage="Hasta <b>12 cuotas</b> en esta compra"
                  showInstallmentsRate
                />
                <ElevateBenefitsAlert screenName="SHOP" incentives={[elevate]} elevateVariantType="tile" />
              </Section>
              <Section title="Insignias e imagen">
                <Row>
                  {Object.values(BenefitsBadgeVariant).map((variant) => (
                    <BenefitsBadge key={variant} variant={variant} />
                  ))}
                  <BenefitsBadge hasText variant="3x0" />
                </Row>
                <BenefitsBanner
                  image={`${Installation.SANDBOX_URL}/pictures/product/armchair.svg`}
                  incentives={[cupo]}
                />
              </Section>
            </ScrollView>
          </CustomBottomSheetProvider>
        </ModalProvider>
      </Provider>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  screen: { backgroundColor: surface.canvas },
  page: { padding: spacing[6], gap: spacing[8] },
}))
