/*
 * Gathers benefit banners, tags and terms, an address search backed by invented results, and an
 * account layout in a phone-sized frame. The address part is the one with behaviour: typed text
 * goes through a local hook that makes up places, and the chosen place is written into a form. The
 * rest is fixed content.
 */
import {
  AddressAutocomplete,
  BenefitExplanationLabel,
  BenefitExplanationWrapper,
  BenefitsTermsAndConditions,
  CFLayout,
  IncentiveBanner,
  KuvoCfTag,
  PremiumTag,
  SummaryCard,
} from '@kuvo/ui-components'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Given to both terms components. The second also excludes SHIPPING, which must match a type
 * written here exactly; that leaves INTEREST as the sole benefit not excluded.
 */
const terms = {
  title: 'Beneficios de esta compra',
  termsAndConditionsUrl: 'https://kuvo.example/terminos/semana-del-hogar',
  benefits: [
    { type: 'INTEREST', title: '12 cuotas sin interés', description: 'En productos de hogar, hasta el domingo.' },
    { type: 'SHIPPING', title: 'Envío gratis', description: 'En pedidos desde $ 100.000 a las ciudades principales.' },
  ],
}

export function Offers() {
  // Twenty movements are enough to overflow the frame: their gaps and padding alone come to 19 ×
  // 16 + 2 × 24 = 352, more than its height of 320, before any text is counted.
  return (
    <>
      <Section title="Beneficios">
        <IncentiveBanner label="Tienes 20 % de descuento en tu primera compra" iconName={IconName.Percent} />
        <IncentiveBanner label="Un beneficio con un texto tan largo que no cabe en una sola línea del celular" />
        <BenefitExplanationWrapper label="Sin intereses" icon={IconName.Tag}>
          <SummaryCard.Root>
            <Text.Body>6 cuotas de $ 38.300</Text.Body>
          </SummaryCard.Root>
        </BenefitExplanationWrapper>
        <BenefitExplanationLabel tag="0 % interés" description="Paga solo lo que compraste" />
        <Row>
          <PremiumTag icon={IconName.StarFilled} label="Oferta premium" />
          <PremiumTag icon={IconName.CrownSimple} label="Solo para ti" />
        </Row>
        <Row>
          <View testID="opens-benefits">
            <BenefitsTermsAndConditions benefitsTermsAndConditions={terms} showLabel />
          </View>
          <BenefitsTermsAndConditions benefitsTermsAndConditions={terms} excludedBenefitTypes={['SHIPPING']} />
        </Row>
      </Section>
      <Address />
      <Section title="Compañía de financiamiento">
        <Row>
          <KuvoCfTag />
          <KuvoCfTag label="Cuenta de ahorros" />
        </Row>
        <View style={styles.phone}>
          <CFLayout.Layout>
            <CFLayout.Header style={styles.inset}>
              <Text.Title variant="section">Tu cuenta</Text.Title>
            </CFLayout.Header>
            <CFLayout.Body style={styles.inset}>
              {Array.from({ length: 20 }, (_, index) => (
                <Text.Body key={index}>Movimiento {index + 1}</Text.Body>
              ))}
            </CFLayout.Body>
          </CFLayout.Layout>
        </View>
      </Section>
    </>
  )
}

/**
 * Every search yields one result per city, so this list sets how many suggestions appear.
 */
const cities = ['Bogotá', 'Medellín', 'Cali', 'Santa Rosa de Cabal']

/**
 * Passed to the autocomplete as a hook, not as a result, so it must keep its use prefix and follow
 * the rules of hooks. It answers from memory, without a network call.
 */
function useFindPlaces() {
  const [query, setQuery] = useState('')
  // An empty query gives no results. Otherwise the typed text is paired with each city: Calle 10
  // yields "Calle 10, Bogotá", "Calle 10, Medellín" and so on, four in all.
  const data = query
    ? cities.map((city) => ({ title: query, description: city, formattedAddress: `${query}, ${city}` }))
    : []
  // Loading is tied to a length of exactly three, so it can be seen at will: "Cal" shows it and
  // "Call" ends it. The results are filled in even while it is true.
  return { data, isLoading: query.length === 3, setQuery }
}

/**
 * Selecting a place stores just its formattedAddress and validates at once. The button below sets
 * an error by hand, so the error state can be seen without submitting anything.
 */
function Address() {
  // The address is an object holding one string; onSelect must write the same shape under the same
  // name that the autocomplete receives.
  const form = useForm({ defaultValues: { address: { formattedAddress: '' } } })
  return (
    <Section title="Dirección">
      <AddressAutocomplete
        name="address"
        form={form}
        useFindPlaces={useFindPlaces}
        label="Dirección de entrega"
        placeholder="Calle 10 # 43-12"
        errorMessage="Elige tu dirección de la lista"
        onSelect={({ formattedAddress }) => form.setValue('address', { formattedAddress }, { shouldValidate: true })}
      />
      <Button.Secondary onPress={() => form.setError('address', { type: 'required' })}>
        Mostrar el error
      </Button.Secondary>
    </Section>
  )
}

/**
 * Clipping is needed for the rounded corners to show, since the layout inside would otherwise
 * paint over them.
 */
const styles = StyleSheet.create({
  phone: { height: 320, borderRadius: 24, overflow: 'hidden' },
  inset: { padding: 24, gap: 16 },
})
