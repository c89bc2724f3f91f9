/*
 * Shows what a screen looks like when it fails, is empty, is loading or asks for confirmation.
 * Most examples are static, with retry and back handlers that do nothing. The two sheets are
 * opened by buttons through refs, and the confirmation runs a simulated removal that fails once
 * and then succeeds, so both outcomes can be seen in one visit.
 */
import {
  CardSkeleton,
  ConfirmSheet,
  EmptyState,
  ErrorState,
  InfoBottomSheet,
  KuvoLoader,
  LoadFailed,
  Page,
  RedirectCountdown,
  RetryNotice,
} from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { type ComponentProps, useRef, useState } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Taken from the `ref` prop of `InfoBottomSheet`, so it follows that component. The ref for
 * `ConfirmSheet` uses it too, which means both sheets must accept the same kind of handle.
 */
type SheetRef = ComponentProps<typeof InfoBottomSheet>['ref']

/**
 * Whole screens stand in boxes of fixed height, since the scrolling page around them offers no
 * height for them to fill. The countdown text is a constant and does not tick.
 */
export function States() {
  // Null until the sheet mounts, hence the `?.` in the handlers that present and dismiss it.
  const sheet: SheetRef = useRef(null)
  const question: SheetRef = useRef(null)
  // Counts confirmed removals and is not reset, so only a new mount brings the failing first try
  // back.
  const [tries, setTries] = useState(0)

  /** The first try fails. */
  async function remove() {
    // Keeps the promise pending for 1.5 seconds, long enough for a waiting state to be visible.
    await new Promise((resolve) => setTimeout(resolve, 1500))
    // Must come before the throw. Otherwise the count would stay at 0 and each further try would
    // fail as well.
    setTries(tries + 1)
    // `tries` is the value from the render that created this function, so the update above does
    // not change it here. First try: it reads 0, stores 1 and rejects. Next try, from a later
    // render: it reads 1, stores 2 and resolves.
    if (tries === 0) throw new Error('The first try fails')
  }
  return (
    <>
      <Section title="Error de una pantalla">
        <View style={{ height: 520 }}>
          <ErrorState
            title="No pudimos traer tus compras"
            description="Tu plata está segura. Revisa tu conexión e intenta de nuevo."
            retryButtonText="Intentar de nuevo"
            onRetry={() => {}}
          />
        </View>
      </Section>
      <Section title="Pantalla que no cargó">
        <View style={{ height: 560 }}>
          <Page title="Tus alertas de precio" onBack={() => {}}>
            <LoadFailed onRetry={() => {}} />
          </Page>
        </View>
      </Section>
      <Section title="Falta algo">
        <RetryNotice onRetry={() => {}}>
          <Text.Body variant="large">No pudimos cargar todas las opciones.</Text.Body>
        </RetryNotice>
      </Section>
      <Section title="Pantalla vacía">
        <View style={{ height: 560 }}>
          <Page title="Certificados, extractos y paz y salvo de tus créditos" onBack={() => {}}>
            <EmptyState
              title="Todavía no tienes alertas"
              description="Cuando sigas un producto, te avisamos aquí apenas baje de precio."
              action={<Button.Primary>Explorar productos</Button.Primary>}
            />
          </Page>
        </View>
      </Section>
      <Section title="Antes de lo que no se deshace">
        <Button.Secondary testID="opens-question" onPress={() => question.current?.present()}>
          Borrar la alerta
        </Button.Secondary>
        <ConfirmSheet
          ref={question}
          title="¿Dejamos de avisarte cuando baje de precio?"
          description="La nevera de 420 litros sigue en tus favoritos."
          confirmLabel="Sí, borrar la alerta de esta nevera"
          cancelLabel="Ahora no"
          failedText="No pudimos borrar la alerta. Revisa tu conexión e inténtalo de nuevo."
          onConfirm={remove}
        />
      </Section>
      <Section title="Mientras llega">
        <View style={{ height: 240 }}>
          <KuvoLoader message="Estamos creando tu pago" />
        </View>
        <Row style={{ justifyContent: 'space-between', gap: 0 }}>
          <CardSkeleton />
          <CardSkeleton />
        </Row>
        <RedirectCountdown message="Te llevamos a tu banco en " countdown="0:05" />
      </Section>
      <Section title="Hoja con explicación">
        <Button.Secondary testID="opens-explanation" onPress={() => sheet.current?.present()}>
          ¿Qué es el 4 por mil?
        </Button.Secondary>
        <InfoBottomSheet ref={sheet} buttonLabel="Entendido" onClose={() => sheet.current?.dismiss()}>
          <Text.Title variant="section">El 4 por mil</Text.Title>
          <Text.Body variant="large">
            Es un impuesto del Gobierno: por cada $ 1.000 que sacas de tu cuenta, pagas $ 4. Puedes tener una cuenta sin
            ese cobro.
          </Text.Body>
        </InfoBottomSheet>
      </Section>
    </>
  )
}
