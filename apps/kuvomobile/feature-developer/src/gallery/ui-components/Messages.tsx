/*
 * Triggers toasts, bottom sheets and system notices from buttons. Toasts go through a context and
 * sheets through a hook, both of which are driven by ids; a sheet also needs its ref. Several
 * outcomes write to one line of text, so the latest event replaces the one before. The component
 * must be rendered where the toast context is provided.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import {
  CustomBottomSheetModal,
  ErrorToast,
  SimpleItem,
  SystemBanner,
  ToastsContext,
  UnstableConnection,
  useCustomBottomSheet,
} from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { type ComponentProps, use, useRef, useState } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Taken from the modal's own props, so the refs below keep matching whatever the component
 * accepts.
 */
type SheetRef = ComponentProps<typeof CustomBottomSheetModal>['ref']

/**
 * The same id must reach the modal, open, close and isOpen, and the two sheets need different
 * ones, or they could not be told apart.
 */
const sheetId = 'gallerySheet'
const longSheetId = 'galleryLongSheet'
/**
 * Each name is both title and key, so names must not repeat. Pressing any of them just closes the
 * sheet.
 */
const banks = [
  'Banco de la Sabana',
  'Caja del Eje',
  'Ahorros del Valle',
  'Banco Páramo',
  'Cooperativa Aurora',
  'Otro banco',
]

export function Messages() {
  const { showToast, removeToast } = use(ToastsContext)
  const { open, close, isOpen } = useCustomBottomSheet()
  const sheet: SheetRef = useRef(null)
  const longSheet: SheetRef = useRef(null)
  // Written when the success toast has gone, when the first sheet closes and when the banner is
  // pressed. It is shown under the toast buttons, so the result of the other two appears further
  // up the page.
  const [news, setNews] = useState('Nada todavía')

  // Unlike the plain toasts, this one passes a whole element as its message, with a close button
  // that has to know which toast to remove.
  function showError() {
    // Chosen before the element is built because onClose captures it, and the same id then goes to
    // showToast. The time in milliseconds keeps toasts from separate presses apart, so closing one
    // leaves the others.
    const id = `gallery-error-${Date.now()}`
    const message = (
      <ErrorToast
        title="No pudimos guardar el cambio"
        description="Revisa tu conexión e intenta de nuevo en unos minutos."
        onClose={() => removeToast(id)}
      />
    )
    showToast({ id, message, variant: 'error', duration: 8000 })
  }

  return (
    <>
      <Section title="Mensajes flotantes">
        <Row>
          <Button.Secondary
            size="sm"
            testID="opens-toast"
            onPress={() => showToast({ message: 'Cambiaste tu dirección' })}
          >
            Aviso
          </Button.Secondary>
          <Button.Secondary
            size="sm"
            testID="opens-success-toast"
            onPress={() =>
              showToast({
                variant: 'success',
                message: 'Guardamos tu cuenta de ahorros para que la encuentres la próxima vez',
                // Runs on exit and not on press, so the text below changes only once the toast has
                // left.
                onExitComplete: () => setNews('El mensaje se fue'),
              })
            }
          >
            Logro
          </Button.Secondary>
          <Button.Secondary size="sm" testID="opens-error-toast" onPress={showError}>
            Error
          </Button.Secondary>
        </Row>
        <Text.Body intensity="weak">{news}</Text.Body>
      </Section>
      <Section title="Hoja inferior">
        <Button.Secondary testID="opens-sheet" onPress={() => open(sheetId, sheet)}>
          Abrir la hoja
        </Button.Secondary>
        <Button.Secondary testID="opens-long-sheet" onPress={() => open(longSheetId, longSheet)}>
          Abrir una hoja alta
        </Button.Secondary>
        <CustomBottomSheetModal
          id={sheetId}
          ref={sheet}
          onChange={(index) => {
            // Index −1 means the sheet is fully closed; other positions are ignored. The button
            // goes through close, so an id that still counts as open here is read as a dismissal
            // by the person. The check must run inside this callback, when the sheet has just
            // closed.
            if (index === -1) setNews(isOpen(sheetId) ? 'La persona cerró la hoja' : 'El botón cerró la hoja')
          }}
        >
          <View style={{ gap: 16 }}>
            <Text.Title variant="section">¿De dónde sale la plata?</Text.Title>
            <Text.Body variant="large">Elige la cuenta desde la que quieres enviar.</Text.Body>
            <Button.Primary isFullWidth onPress={() => close(sheetId, sheet)}>
              Entendido
            </Button.Primary>
          </View>
        </CustomBottomSheetModal>
        <CustomBottomSheetModal id={longSheetId} ref={longSheet}>
          <View style={{ gap: 16 }}>
            <Text.Title variant="section">Tus cuentas</Text.Title>
            {banks.map((bank) => (
              <SimpleItem key={bank} title={bank} onPress={() => close(longSheetId, longSheet)} />
            ))}
          </View>
        </CustomBottomSheetModal>
      </Section>
      <Section title="Avisos del sistema">
        <SystemBanner
          avatarColorScheme="primary"
          iconName="info"
          description={`Bajamos tu cupo a ${formatCurrency(1_200_000)} porque tus últimas dos cuotas entraron tarde.`}
          buttonText="Ver los detalles"
          handlePress={() => setNews('Detalles del aviso')}
        />
        <View style={{ height: 200 }}>
          <UnstableConnection
            title="Tu conexión está inestable"
            description="Acércate al wifi o activa tus datos móviles para seguir."
            isConnected={false}
          />
        </View>
      </Section>
    </>
  )
}
