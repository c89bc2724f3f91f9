/*
 * Shows how one transaction and the facts around an account are laid out: headers, grouped rows,
 * cards that fold, action buttons and rendered markdown. The content is fixed and built once at
 * module level, and the handlers for links and actions do nothing. The one thing that changes is
 * whether the costs card is folded, which this component holds and passes back down.
 */
import {
  DetailsList,
  FeatureItem,
  MarkdownRenderer,
  NavigationButton,
  Option,
  TransactionDetail,
  TransactionSections,
  TransactionSummaryHeader,
} from '@kuvo/deposits-ui-components'
import { MessageType } from '@kuvo/shared-bff-util-documents'
import { ActionsRow } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { Section } from '../Section'

const nothing = () => {}

/**
 * Each group pairs a title with typed rows, and the type tells a plain text row from a link row.
 * The 4x1000 row fits the purchase above it: 148.650 × 4 / 1000 = 594,6, written as $ 595.
 */
const sections = [
  {
    title: 'Tu compra',
    items: [
      { type: MessageType.Text, label: 'Fecha', value: '2 de enero, 11:20 a. m.' },
      { type: MessageType.Text, label: 'Tarjeta', value: 'Débito •• 4821' },
    ],
  },
  {
    title: 'Lo que salió de tu cuenta',
    items: [
      { type: MessageType.Text, label: 'Compra', value: '$ 148.650' },
      { type: MessageType.Link, label: '4x1000', value: '$ 595' },
    ],
  },
]

/**
 * The lines start at the margin because a template literal keeps leading spaces, and enough of
 * them would turn markdown text into a code block. The blank line sets the list apart from the
 * paragraph.
 */
const answer = `Tu plata está **asegurada** y *siempre* disponible. Lee [las condiciones](https://kuvo.example/terminos).

- Sin cuota de manejo
- Con rendimientos **cada día**`

export function Details() {
  // Controls the 'Costos' card alone: its new value comes in through onCollapseChange and returns
  // as isCollapsed. 'Cerrada' receives neither prop, nor any children.
  const [isCollapsed, setIsCollapsed] = useState(false)
  // The null among the card's rows stands for a row left out by a condition, which React draws as
  // nothing. The address sits in braces because \n is a line break in a JavaScript string but two
  // plain characters in a quoted JSX attribute.
  return (
    <>
      <Section title="Un movimiento">
        <TransactionSummaryHeader
          avatarColor="success"
          avatarIcon={<Icon name="check" color="success" intensity="700" />}
          title="Mercado El Trapiche"
          amount="$ 148.650"
        />
        <TransactionSummaryHeader
          avatarColor="warning"
          avatarIcon={<Icon name="clock" color="warning" intensity="700" />}
          title="Estación La Sabana"
          amount="$ 50.000"
          statusDetail="El comercio aún no confirma el valor"
          tagType="warning"
        />
        <TransactionSections sections={sections} />
        <TransactionDetail.Group title="Con más por saber">
          <TransactionDetail.Link label="4x1000" value="$ 595" onPress={nothing} />
        </TransactionDetail.Group>
      </Section>
      <Section title="Datos">
        <DetailsList.Card title="Tu cuenta" rightComponent={<Text.Body intensity="weak">Ahorros</Text.Body>}>
          <DetailsList.Item label="Número" value="2041 7730 5307" />
          {null}
          <DetailsList.Item label="Dirección" value={'Calle 12 # 4-20\nMedellín'} />
          <DetailsList.ItemWithInfo label="En espera" value="$ 50.000" showInfoIcon onInfoPress={nothing} />
        </DetailsList.Card>
        <DetailsList.CardDropdown title="Costos" isCollapsed={isCollapsed} onCollapseChange={setIsCollapsed}>
          <DetailsList.Item label="Cuota de manejo" value="$ 0" />
          <DetailsList.ItemWithInfo label="Retiros" value="$ 0" />
        </DetailsList.CardDropdown>
        <DetailsList.CardDropdown title="Cerrada" />
      </Section>
      <Section title="Acciones">
        <ActionsRow>
          <NavigationButton iconName="arrow-line-down-left" text="Recibir" onPress={nothing} />
          <NavigationButton iconName="arrow-line-up-right" text="Enviar" disabled />
          <NavigationButton iconName="snowflake" text="Congelar" color="info" onPress={nothing} />
          <NavigationButton iconName="trash" text="Borrar" color="danger" onPress={nothing} />
        </ActionsRow>
        <Option.List>
          <Option.Item name="Cambiar el PIN" onPress={nothing} />
          <Option.Item name="Reportar pérdida o robo" onPress={nothing} />
        </Option.List>
      </Section>
      <Section title="Explicaciones">
        <FeatureItem
          iconName="credit-card"
          title="Paga donde quieras"
          description="En datáfonos, cajeros y tiendas en línea"
          showDivider
        />
        <FeatureItem iconName="lock" title="Solo tú la usas">
          <Text.Legal>La congelas cuando quieras</Text.Legal>
        </FeatureItem>
        <MarkdownRenderer markdown={answer} />
      </Section>
    </>
  )
}
