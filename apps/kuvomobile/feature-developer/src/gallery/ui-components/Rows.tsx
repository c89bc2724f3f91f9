/*
 * Shows option lists, a single-choice list, a payment summary and redirection cards, filled with
 * fixed data. The handlers given here do nothing, so the page keeps no state and a press changes
 * no data in it. Plan amounts are computed once when the module loads, while the summary amounts
 * are written by hand, and both pass through the same currency formatter on their way to the
 * screen.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import {
  BackButton,
  BaseCard,
  ItemList,
  RedirectionCard,
  SelectorList,
  SimpleItem,
  SubActionButton,
  SummaryCard,
} from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * One shared handler for the places that take a press callback, so a press has something to call
 * without leaving the gallery.
 */
const nothing = () => {}

/**
 * Each entry stands for one row state: pressable, with description, loading, disabled and note.
 * The order matters, because the variant lists take `slice(0, 2)` and so repeat just the pressable
 * row and the described one.
 */
const items = [
  { title: 'Mis datos', onPress: nothing },
  { title: 'Dispositivos seguros', description: 'Los celulares desde los que puedes entrar a tu cuenta' },
  { title: 'Cargando', loading: true },
  { title: 'Inactivo', description: 'No se puede tocar', disabled: true },
  { title: 'Correo', description: 'Solo informa', isNote: true },
]

/**
 * Splits the purchase of 1,118,400 into equal parts: 3 months give 372,800, 6 give 186,400 and 12
 * give 93,200. These divide evenly; another count could leave a fraction for `formatCurrency` to
 * deal with. `months` also serves as the list key, so it must not repeat.
 */
const plans = [3, 6, 12].map((months) => ({ months, amount: 1_118_400 / months }))

/**
 * The total in the summary is a literal, not a sum: 1,118,400 + 24,000 + 0 = 1,142,400. Change it
 * together with the lines above it.
 */
export function Rows() {
  return (
    <>
      <Section title="Listas de opciones">
        <ItemList items={items} />
        <ItemList items={items.slice(0, 2)} variant="white" />
        <ItemList items={items.slice(0, 2)} variant="subtle" />
        <ItemList items={items.slice(0, 2)} variant="neutral_strong" />
        <SimpleItem title="No encuentro mi dirección" />
      </Section>
      <Section title="Elegir una">
        <SelectorList.Root>
          <SelectorList.Items
            data={plans}
            keyExtractor={({ months }) => months}
            renderItem={({ months, amount }) => (
              <SelectorList.Item onPress={nothing}>
                <Text.Body variant="large" style={styles.fill}>
                  {months} cuotas
                </Text.Body>
                <Text.Title>{formatCurrency(amount)}</Text.Title>
                <Icon name="right" size={20} />
              </SelectorList.Item>
            )}
          />
        </SelectorList.Root>
      </Section>
      <Section title="Resumen">
        <SummaryCard.Root>
          <SummaryCard.Rows>
            <Line label="Compra" amount={1_118_400} />
            <Line label="Seguro y administración de la plataforma" amount={24_000} />
          </SummaryCard.Rows>
          <SummaryCard.Divider variant="dashed" />
          <Line label="Envío" amount={0} />
          <SummaryCard.Divider />
          <Line label="Total" amount={1_142_400} />
        </SummaryCard.Root>
        <BaseCard style={styles.card}>
          <Text.Body>Tarjeta simple</Text.Body>
        </BaseCard>
      </Section>
      <Section title="Ir a otra parte">
        <View style={styles.pair}>
          <View style={styles.fill}>
            <RedirectionCard
              redirect={nothing}
              iconName={IconName.Storefront}
              iconColor="ColorIconPrimaryDefault"
              text="Compra en"
              title="Tiendas aliadas"
              showTag
              labelTag="Nuevo"
            />
          </View>
          <View style={styles.fill}>
            <RedirectionCard
              redirect={nothing}
              iconName={IconName.Search}
              iconColor="ColorIconPrimaryDefault"
              text="Encuentra"
              title="Productos"
            />
          </View>
        </View>
        <View style={styles.pair}>
          <SubActionButton name="Compras" icon={IconName.Receipt} onPress={nothing} />
          <SubActionButton name="Certificados" icon={IconName.Description} onPress={nothing} />
          <SubActionButton name="Ayuda" icon={IconName.Question} onPress={nothing} />
        </View>
        <Row>
          <BackButton />
        </Row>
      </Section>
    </>
  )
}

/**
 * One label and amount inside a summary. It is used both within `SummaryCard.Rows` and directly
 * under the root, and an amount of 0 is formatted like the others, not hidden.
 */
function Line({ label, amount }: { label: string; amount: number }) {
  return (
    <SummaryCard.Row>
      <Text.Body>{label}</Text.Body>
      <Text.Title style={styles.amount}>{formatCurrency(amount)}</Text.Title>
    </SummaryCard.Row>
  )
}

/**
 * `fill` gives the two redirection cards equal halves of a `pair`: at a width of 320 and a gap of
 * 8, each gets 156. `amount` refuses to shrink, so a long label cannot squeeze the figure.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  pair: { flexDirection: 'row', gap: 8 },
  card: { padding: 16 },
  amount: { flexShrink: 0 },
})
