/*
 * Shows gradient boxes, cards, a seller banner, amounts and progress indicators, with fixed values
 * apart from one press counter. The pressable card and the seller banner both raise that counter,
 * and the card prints it.
 */
import {
  ActionsRow,
  Amount,
  Card,
  Gif,
  GradientBox,
  Loader,
  ProgressBar,
  SellerBanner,
  TagReplacer,
  TemporaryColors,
} from '@kuvo/ui-components'
import { Bold, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { Row, Section } from '../Section'

/**
 * In the first box the key in `tags` has to match the tag name written in the text: `b` pairs with
 * `<b>`, and both marked parts use the same `Bold` element. The actions use their label as React
 * key, so labels must differ. The amounts vary in length as well as size, from 186,400 to
 * 12,480,000.
 */
export function Surfaces() {
  // Shared by two components: one press on the card and one on the banner make the card read '2
  // veces'. The count lasts as long as this group stays mounted.
  const [presses, setPresses] = useState(0)
  return (
    <>
      <Section title="Cajas con luz">
        <GradientBox
          borderColors={TemporaryColors.IncentivesGradient}
          borderWidth={2}
          rounded={12}
          spacing={12}
          colorScheme="unstyled"
        >
          <Typography variant="TitleXsDefault">
            <TagReplacer text="Paga <b>antes del 5</b> y ganas <b>$ 20.000</b>" tags={{ b: <Bold /> }} />
          </Typography>
        </GradientBox>
        <GradientBox
          bgColors={[TemporaryColors.CFBackground, TemporaryColors.CFBackgroundStronger]}
          rounded={16}
          spacing={12}
          style={{ flexDirection: 'row', gap: 12, alignItems: 'center' }}
        >
          <Gif style={{ width: 48, height: 48 }} />
          <Text.Body>Tu plata ganó $ 12.480 en diciembre</Text.Body>
        </GradientBox>
      </Section>
      <Section title="Tarjetas y tienda">
        <Card onPress={() => setPresses(presses + 1)}>
          <Text.Title>Tarjeta que se toca</Text.Title>
          <Text.Body intensity="weak">{`${presses} veces`}</Text.Body>
        </Card>
        <Card disabled activeOpacity={1}>
          <Text.Title>Tarjeta quieta</Text.Title>
        </Card>
        <SellerBanner imageURL="" onPress={() => setPresses(presses + 1)}>
          <Typography variant="BodySmDefault" color="ColorTextBaseWeak">
            Vendido por{' '}
          </Typography>
          <Typography variant="ActionMdUnderlined">Almacén Candelaria</Typography>
        </SellerBanner>
        <ActionsRow>
          {['Enviar', 'Recibir', 'Bolsillos'].map((label) => (
            <Text.Interactive key={label}>{label}</Text.Interactive>
          ))}
        </ActionsRow>
      </Section>
      <Section title="Montos">
        <Amount value={3_480_000} />
        <Amount value={12_480_000} />
        <Amount value={186_400} size="large" />
        <Amount value={186_400} size="medium" />
      </Section>
      <Section title="Avance">
        <ProgressBar percentage={33} />
        <ProgressBar.Success percentage={60} />
        <Row>
          <Loader />
        </Row>
      </Section>
    </>
  )
}
