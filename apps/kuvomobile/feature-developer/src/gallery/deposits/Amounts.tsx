import { getDetailedCurrency } from '@kuvo/currency-util-format'
import { Currency, CurrencyInputV2, CurrencyV2 } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { fontSize, textStyleOf } from '@kuvo/ui-theme'
import { useForm, useWatch } from 'react-hook-form'
import { Row, Section } from '../Section'

const { formatted } = getDetailedCurrency(2_847_350.5)
const long = getDetailedCurrency(1_412_847_350.5).formatted
const hidden = { ...formatted, default: '$ *.***.***', integer: '*.***.***', decimals: '**', full: '$ *.***.***,**' }
const hero = textStyleOf(fontSize.moneyHero)

export function Amounts() {
  const { control } = useForm({ defaultValues: { empty: 0, whole: 180_000, exact: 1234.5 } })
  const { empty, exact } = useWatch({ control })
  return (
    <>
      <Section title="Saldos">
        <Currency.Main formatted={formatted} style={hero} />
        <Currency.Main formatted={long} style={hero} />
        <Currency.Main formatted={hidden} style={hero} />
        <CurrencyV2.Title
          formatted={formatted}
          prefix="↗ "
          color="success"
          intensity="default"
          style={textStyleOf(fontSize.moneyLarge)}
        />
      </Section>
      <Section title="Valores">
        <Currency.Main formatted={formatted} />
        <Currency.Title formatted={formatted} prefix="-" />
        <Currency.Body formatted={formatted} isOneLine prefix="+" />
        <Currency.Main />
        <CurrencyV2.Display variant="large" intensity="stronger" formatted={formatted} />
        <CurrencyV2.Title variant="section" formatted={formatted} prefix="+ " color="success" />
        <Row>
          <CurrencyV2.Title formatted={hidden} />
          <CurrencyV2.Interactive variant="large" formatted={formatted} />
          <CurrencyV2.Legal formatted={formatted} color="success" />
        </Row>
        <Text.Body variant="large" intensity="weak">
          Más <CurrencyV2.Body variant="large" intensity="strong" isOneLine formatted={formatted} /> del 4x1000
        </Text.Body>
      </Section>
      <Section title="¿Cuánto vas a traer?">
        <CurrencyInputV2 control={control} name="empty" hint="Hasta $ 85.000.000" />
        <CurrencyInputV2 control={control} name="whole" error="Te faltan $ 20.000 para el mínimo" />
        <CurrencyInputV2 control={control} name="exact" allowDecimals />
        <Text.Body intensity="weak">{`En el formulario: ${empty} y ${exact}`}</Text.Body>
      </Section>
    </>
  )
}
