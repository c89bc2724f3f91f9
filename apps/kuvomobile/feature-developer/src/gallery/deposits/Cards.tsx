import { AccountCardLine, CardBrandLogo, CfProductBox, FogafinLogo, SFCLogo } from '@kuvo/deposits-ui-components'
import { CardProductType, CardProvider, CardStatus } from '@kuvo/shared-bff-util-documents'
import { Text } from '@kuvo/ui-kit'
import { View } from 'react-native'
import { Row, Section } from '../Section'

const nothing = () => {}

const card = {
  cardLastFour: '4821',
  cardBrand: CardProvider.Mastercard,
  productTypeLabels: { debit: 'Débito', credit: 'Crédito' },
  statusLabels: {
    active: 'Activa',
    created: 'Creada',
    blocked: 'Bloqueada',
    inactive: 'Inactiva',
    frozen: 'Congelada',
  },
  onPress: nothing,
}

export const Cards = () => (
  <>
    <Section title="Tarjetas">
      {Object.values(CardStatus).map((cardStatus) => (
        <AccountCardLine.Available key={cardStatus} {...card} cardStatus={cardStatus} />
      ))}
      <AccountCardLine.Available {...card} cardProductType={CardProductType.Credit} />
      <AccountCardLine.Loading />
      <View style={{ height: 80 }}>
        <AccountCardLine.Idle idleText="Aquí verás tus tarjetas" />
      </View>
      <AccountCardLine.Unavailable
        onPress={nothing}
        title="Tu plata, también en el bolsillo"
        addButtonText="Pedir mi tarjeta"
      />
      <CfProductBox handlePress={nothing}>
        <Text.Body align="center">Ábrelo donde quieras</Text.Body>
      </CfProductBox>
    </Section>
    <Section title="Marcas">
      <Row>
        <CardBrandLogo brand={CardProvider.Mastercard} />
        <CardBrandLogo brand={CardProvider.Visa} size="lg" />
      </Row>
      <Row style={{ flexWrap: 'nowrap' }}>
        <SFCLogo style={{ flex: 1, height: 36 }} />
        <FogafinLogo style={{ flex: 1, height: 36 }} />
      </Row>
    </Section>
  </>
)
