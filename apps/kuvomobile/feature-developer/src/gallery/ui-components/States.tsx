import { CardSkeleton, ErrorState, InfoBottomSheet, KuvoLoader, RedirectCountdown } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { type ComponentProps, useRef } from 'react'
import { View } from 'react-native'
import { Row, Section } from '../Section'

type SheetRef = ComponentProps<typeof InfoBottomSheet>['ref']

export function States() {
  const sheet: SheetRef = useRef(null)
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
