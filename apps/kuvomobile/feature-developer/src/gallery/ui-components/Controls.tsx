import { formatCurrency } from '@kuvo/currency-util-format'
import {
  ButtonGroup,
  CustomTabs,
  DropdownItemContainerStyle,
  DropdownItemDecorationStyle,
  DropdownItemStyle,
  ImageLogo,
  ItemText,
  RadioButton,
  RangeSlider,
  RangeSliderLabel,
  RowStyle,
  ShareButton,
  Tab,
  TabList,
  TextExpandible,
} from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { Installation } from '@kuvo/util-environment'
import { useState } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

const channels = [
  { key: 'all', label: 'Todas' },
  { key: 'online', label: 'Tiendas en línea' },
  { key: 'store', label: 'En el local' },
  { key: 'services', label: 'Servicios' },
]

const terms = [
  'Compra lo que necesitas y paga en las cuotas que elijas. Antes de aceptar ves el valor total, el interés y la fecha de cada cuota.',
  'Si pagas antes de tiempo, ahorras los intereses que faltan. Puedes cambiar la fecha de pago una vez al año.',
]

export function Controls() {
  const [tab, setTab] = useState(1)
  const [channel, setChannel] = useState('all')
  const [isFirst, setIsFirst] = useState(true)
  const [price, setPrice] = useState({ low: 200_000, high: 1_400_000 })
  return (
    <>
      <Section title="Elegir uno">
        <ButtonGroup.Root defaultIndex={0}>
          <ButtonGroup.Option>Todo</ButtonGroup.Option>
          <ButtonGroup.Option>Productos</ButtonGroup.Option>
          <ButtonGroup.Option>Tiendas</ButtonGroup.Option>
        </ButtonGroup.Root>
        <TabList color="interactive" defaultValue={tab}>
          <Tab icon="piggy-bank" onPress={() => setTab(0)}>
            Cuenta
          </Tab>
          <Tab icon="wallet" onPress={() => setTab(1)}>
            Bolsillos
          </Tab>
          <Tab icon="credit-card-alt" onPress={() => setTab(2)}>
            Tarjetas
          </Tab>
        </TabList>
        <View style={{ marginHorizontal: -24 }}>
          <CustomTabs tabs={channels} value={channel} onChange={setChannel} overlapPx={8} />
        </View>
        <Row>
          <RadioButton label="Enero" value={isFirst} onPress={() => setIsFirst(true)} />
          <RadioButton label="Febrero" value={!isFirst} onPress={() => setIsFirst(false)} />
          <RadioButton label="Marzo" value={false} disabled onPress={() => {}} />
        </Row>
        <View>
          {['Banco de la Sabana', 'Caja del Eje'].map((bank, index) => (
            <View key={bank} style={DropdownItemContainerStyle}>
              <View style={DropdownItemDecorationStyle(index === 0)} />
              <View style={DropdownItemStyle(index === 0)}>
                <ImageLogo source={{ uri: `${Installation.SANDBOX_URL}/pictures/logo/bank.svg` }} />
                <ItemText>{bank}</ItemText>
              </View>
            </View>
          ))}
        </View>
        <View style={RowStyle}>
          <ItemText>Otro banco</ItemText>
        </View>
      </Section>
      <Section title="Rango de precio">
        <RangeSlider.Root
          min={0}
          max={2_000_000}
          step={10_000}
          {...price}
          renderLabel={(value) => <RangeSliderLabel text={formatCurrency(value)} />}
          onChange={(low, high) => setPrice({ low, high })}
        />
        <RangeSlider.Root min={0} max={10} low={3} disabled />
        <Text.Body align="center">{`${formatCurrency(price.low)} - ${formatCurrency(price.high)}`}</Text.Body>
      </Section>
      <Section title="Texto largo">
        <TextExpandible title="Así funciona tu cupo" text={[...terms, ...terms].join(' ')} />
        <TextExpandible text={terms[1] ?? ''} />
        <ShareButton />
      </Section>
    </>
  )
}
