import { getDetailedCurrency } from '@kuvo/currency-util-format'
import {
  BankIconImage,
  BreBLogo,
  BreBMiniLogoImage,
  CashFlowLayout,
  ExitQuestion,
  TransactionFeedback,
  TransactionSections,
  TransactionSummaryHeader,
} from '@kuvo/deposits-ui-components'
import { MessageType } from '@kuvo/shared-bff-util-documents'
import { PSEMiniLogoImage } from '@kuvo/ui-components'
import { Avatar, Button, Icon, Text } from '@kuvo/ui-kit'
import { colors } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

const nothing = () => {}
const { formatted } = getDetailedCurrency(180_000)

const sections = [
  {
    title: 'A tus ahorros',
    items: [
      { type: MessageType.Text, label: 'Cuenta', value: '•• 5307' },
      { type: MessageType.Text, label: 'Fecha', value: 'Hoy, 7:42 a. m.' },
    ],
  },
]

/** A whole screen, out to the page's edges. */
const Screen = ({ children, height = 560 }: { children: ReactNode; height?: number }) => (
  <View style={{ height, marginHorizontal: -24, overflow: 'hidden' }}>{children}</View>
)

const details = (
  <Button.Primary isFullWidth onPress={nothing}>
    Ver el detalle
  </Button.Primary>
)
const support = (
  <>
    <Button.Secondary isFullWidth onPress={nothing}>
      Hablar con soporte
    </Button.Secondary>
    <Button.Primary isFullWidth onPress={nothing}>
      Volver a mi cuenta
    </Button.Primary>
  </>
)

/** What bringing money and sending it have in common. */
export const CashFlow = () => (
  <>
    <Section title="Pasos">
      <Screen>
        <CashFlowLayout.Wrapper>
          <CashFlowLayout.Header title="Desde tu banco" onBack={nothing} onClose={nothing} />
          <CashFlowLayout.Body>
            <Text.Title variant="screen">¿Cuánto vas a traer?</Text.Title>
            <Text.Body variant="large">Hasta $ 85.000.000</Text.Body>
          </CashFlowLayout.Body>
          <CashFlowLayout.Footer>{support}</CashFlowLayout.Footer>
        </CashFlowLayout.Wrapper>
      </Screen>
      <View style={{ marginHorizontal: -24, backgroundColor: colors.kuvo[950] }}>
        <CashFlowLayout.Header title={<BreBLogo isInverted />} onBack={nothing} onClose={nothing} isInverted />
      </View>
      <Row>
        {[BreBMiniLogoImage, PSEMiniLogoImage, BankIconImage].map((source) => (
          <Avatar.Image key={source} source={source} />
        ))}
        <BreBLogo />
      </Row>
    </Section>
    <Section title="Salir">
      <Exit />
    </Section>
    <Section title="Resultados">
      <Result cover="arrived" footer={details}>
        <TransactionFeedback.Header icon="check" color="success" title="Tu plata ya llegó" amount={formatted} />
      </Result>
      <Result cover="on-its-way" footer={details}>
        <TransactionFeedback.Header
          icon="clock-counter-clockwise"
          color="warning"
          title="Tu plata viene en camino"
          description="Tu banco la está confirmando. Te avisamos apenas llegue."
        />
      </Result>
      <Result cover="arrived" footer={details}>
        <TransactionSummaryHeader
          avatarColor="success"
          avatarIcon={<Icon name="check" color="success" intensity="700" />}
          title="Tu plata llegó"
          amount="$ 250.000"
          statusDetail="Le avisamos a Camila"
          tagType="success"
        />
      </Result>
      <Result footer={support}>
        <TransactionFeedback.Header
          icon="warning"
          color="warning"
          title="No pudimos traer tu plata"
          description="Sigue en tu banco: no salió de allá."
        />
      </Result>
      <Result footer={support}>
        <TransactionFeedback.Header
          icon="close"
          color="danger"
          title="Tu banco no aprobó la recarga"
          description="Pregúntale por qué, o usa otra cuenta."
        />
      </Result>
    </Section>
  </>
)

interface ResultProps {
  cover?: 'arrived' | 'on-its-way'
  footer: ReactNode
  children: ReactNode
}

const Result = ({ cover, footer, children }: ResultProps) => (
  <Screen height={700}>
    <CashFlowLayout.Wrapper>
      <TransactionFeedback cover={cover}>
        {children}
        <TransactionSections sections={sections} />
      </TransactionFeedback>
      <TransactionFeedback.Footer>{footer}</TransactionFeedback.Footer>
    </CashFlowLayout.Wrapper>
  </Screen>
)

function Exit() {
  const [answer, setAnswer] = useState('')
  const question = {
    title: '¿Dejas la recarga?',
    description: 'Lo que escribiste no se guarda.',
    leaveLabel: 'Sí, salir',
    stayLabel: 'Seguir con la recarga',
    onLeave: () => setAnswer('Te vas'),
    onStay: () => setAnswer('Te quedas'),
  }
  return (
    <>
      <Screen height={380}>
        <ExitQuestion {...question} />
      </Screen>
      <Screen height={380}>
        <ExitQuestion {...question} isLeaving />
      </Screen>
      <Text.Body intensity="weak">{answer || 'Toca una respuesta, o el fondo'}</Text.Body>
    </>
  )
}
