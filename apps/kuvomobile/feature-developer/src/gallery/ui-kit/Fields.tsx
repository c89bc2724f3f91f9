/*
 * Shows code inputs, text fields, selects, checkboxes and radio buttons in their states. Examples
 * with a change handler are controlled by local state and respond to use; the others get fixed
 * props to hold one appearance, such as an error or a disabled field. Some pairs share one state
 * value, so a change in one shows in the other.
 */
import { Checkbox, CodeInput, Input, RadioButton, Select, Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Two selects have 'norte' fixed as their value, so that entry must stay for them to have a match.
 * The last bank is there to show a disabled option.
 */
const banks = [
  { label: 'Banco de la Sabana', value: 'sabana', icon: 'bank' },
  { label: 'Banco Bogotá Norte', value: 'norte', icon: 'bank' },
  { label: 'Caja del Eje', value: 'eje', icon: 'bank', disabled: true },
]

/**
 * Mixes headings, a divider and items. Only items carry a `value`, so only they can match `sort`.
 * `as const` keeps each `type` a literal instead of a plain string.
 */
const sorts = [
  { type: 'label', label: 'Precio' },
  { type: 'item', label: 'Menor precio', value: 'up', icon: 'arrow-up' },
  { type: 'item', label: 'Mayor precio', value: 'down', icon: 'arrow-down' },
  { type: 'divider' },
  { type: 'item', label: 'Más nuevos', value: 'new', icon: 'star-four' },
] as const

/**
 * Fields share the row evenly but do not go below 150, so four side by side need at least 600 plus
 * the gaps.
 */
const half = { flex: 1, minWidth: 150 }
/**
 * Keeps fields level at the top when helper text makes some taller. Without `as const` the value
 * would widen to `string`, which the style type does not accept.
 */
const top = { alignItems: 'flex-start' } as const

export function Fields() {
  // Also decides the right icon: with text there is a 'close' icon whose press sets this back to
  // '', and with '' there is no icon.
  const [name, setName] = useState('')
  // Drives the masking and the icon together: true hides the text and shows 'eye', false shows the
  // text and 'eye-closed'.
  const [isSecret, setIsSecret] = useState(true)
  // Null means that no bank has been picked yet.
  const [bank, setBank] = useState<string | null>(null)
  // Starts on 'up', the item labelled 'Menor precio', so this select opens with a choice already
  // made.
  const [sort, setSort] = useState<string | null>('up')
  // Holds the one chosen month. Each radio compares its own value with it, so picking 'febrero'
  // unchecks 'enero' without further code.
  const [choice, setChoice] = useState('enero')
  // Both code inputs read and write this value, so typing in one also fills the one that shows the
  // error.
  const [code, setCode] = useState('40')
  return (
    <>
      <Section title="Código">
        <CodeInput label="Código" value={code} onChange={setCode} />
        <CodeInput label="Código equivocado" value={code} onChange={setCode} error="Ese código no es." />
      </Section>
      <Section title="Campos">
        <Input
          label="Correo"
          placeholder="Tu correo"
          value={name}
          onChangeText={setName}
          rightIcon={name ? 'close' : undefined}
          onRightIconPress={() => setName('')}
        />
        <Input
          label="Clave"
          value="cafetal-7"
          secureTextEntry={isSecret}
          rightIcon={isSecret ? 'eye' : 'eye-closed'}
          onRightIconPress={() => setIsSecret(!isSecret)}
        />
        <Row style={top}>
          <View style={half}>
            <Input aria-label="Cédula" value="12345" status="error" helper="Le falta un número" />
          </View>
          <View style={half}>
            <Input aria-label="Cupón" value="KUVO20" status="success" helper="Cupón aplicado" rightIcon="check" />
          </View>
          <View style={half}>
            <Input aria-label="Nombre" value="Sin tilde" status="warning" helper="Revisa el nombre" />
          </View>
          <View style={half}>
            <Input aria-label="Ciudad" value="No se puede" disabled />
          </View>
        </Row>
        <Input placeholder="Cuéntanos qué pasó" multiline numberOfLines={3} leftIcon="chat-circle-dots" size="sm" />
      </Section>
      <Section title="Listas">
        <Select
          label="Banco"
          placeholder="Elige tu banco"
          items={banks}
          value={bank}
          onValueChange={setBank}
          searchable
          testID="opens-select"
        />
        <Select items={banks} value="norte" label="Con error" status="error" helper="Elige otro banco" />
        <Select items={banks} value="norte" disabled leftIcon="bank" size="sm" />
        <Select
          items={sorts}
          value={sort}
          onValueChange={setSort}
          label="Ordenar por"
          triggerVariant="button"
          triggerLabel="Ordenar"
          leftIcon="sort-ascending"
        />
      </Section>
      <Section title="Selección">
        <Row>
          <Checkbox value>
            <Text.Body variant="large">Guardar</Text.Body>
          </Checkbox>
          <Checkbox aria-label="Libre" />
          <Checkbox aria-label="Elegida e inactiva" value disabled />
          <Checkbox aria-label="Inactiva" disabled />
        </Row>
        <Row>
          {['enero', 'febrero'].map((month) => (
            <RadioButton key={month} value={month} checked={choice === month} onValueChange={setChoice}>
              <Text.Body variant="large">{month}</Text.Body>
            </RadioButton>
          ))}
          <RadioButton aria-label="Elegido e inactivo" value checked disabled />
          <RadioButton aria-label="Inactivo" value checked={false} disabled />
        </Row>
      </Section>
    </>
  )
}
