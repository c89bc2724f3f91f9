/*
 * Puts long Spanish labels into buttons, tabs, a button group and a progress bar to show how they
 * cope with little room. The buttons of three libraries go through the same two layouts, so they
 * can be compared side by side. No state is kept here; presses on the buttons do nothing.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ButtonGroup, ProgressBar } from '@kuvo/ui-components'
import { Button as MorvaButton } from '@kuvo/ui-components-mobile'
import { Button as LegacyButton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Tabs, TabsVariant } from '@kuvo/ui-kit'
import { Row, Section } from '../Section'

/**
 * Both buttons of a pair take equal shares of the row, so the longer amount gets no extra width.
 */
const half = { flex: 1 }
const noop = () => {}
/**
 * Each entry must accept style, onPress and text children, because the same JSX draws them all.
 * The order is fixed, which makes the index good enough as a key.
 */
const families = [Button.Primary, MorvaButton.Primary, LegacyButton]
/**
 * The pill variant takes the first three and the line variant all four, so only the latter shows
 * Certificados. Compras must stay in the list, since both use it as their default value.
 */
const tabs = ['Compras', 'Avances de efectivo', 'Pagos', 'Certificados']

/** Narrow places and long words: amounts and decisions are there to be read whole. */
export function LongWords() {
  // The row is told not to wrap; otherwise the second button could drop to a new line and the
  // narrow case would vanish. The amount is built as one template string, so the button receives a
  // single text child instead of two pieces.
  return (
    <>
      <Section title="Nada se corta">
        {families.map((Family, index) => (
          <Row key={index} style={{ flexWrap: 'nowrap', gap: 12 }}>
            <Family style={half} onPress={noop}>
              Cambiar
            </Family>
            <Family style={half} onPress={noop}>{`Pagar ${formatCurrency(1_186_400)}`}</Family>
          </Row>
        ))}
        {families.map((Family, index) => (
          <Family key={index} onPress={noop}>
            Sí, cerrar la sesión en todos mis celulares
          </Family>
        ))}
      </Section>
      <Section title="Pestañas largas">
        {[TabsVariant.PILL, TabsVariant.LINE].map((variant) => (
          <Tabs key={variant} variant={variant} defaultValue="Compras">
            <Tabs.List>
              {tabs.slice(0, variant === TabsVariant.PILL ? 3 : 4).map((tab) => (
                <Tabs.Trigger key={tab} value={tab}>
                  {tab}
                </Tabs.Trigger>
              ))}
            </Tabs.List>
          </Tabs>
        ))}
        <ButtonGroup.Root defaultIndex={1}>
          <ButtonGroup.Option>Todo</ButtonGroup.Option>
          <ButtonGroup.Option>Productos en línea</ButtonGroup.Option>
          <ButtonGroup.Option>Tiendas</ButtonGroup.Option>
        </ButtonGroup.Root>
        <ProgressBar percentage={40} aria-label="Cuotas pagadas" />
      </Section>
    </>
  )
}
