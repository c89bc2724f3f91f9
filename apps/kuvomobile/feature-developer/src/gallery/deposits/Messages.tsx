/*
 * Shows banners, a closable message, availability notices for payment methods and a success toast;
 * closing a method's notice is the one action that changes what is drawn.
 */
import { InfoBanner, Message, MethodsStatuses, SuccessToast } from '@kuvo/deposits-ui-components'
import { Avatar, Icon, Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { Section } from '../Section'

const nothing = () => {}

const methods = [
  { id: 'pse', name: 'PSE', status: 'UNAVAILABLE' },
  { id: 'bre-b', name: 'Bre-B', status: 'PARTIAL_AVAILABILITY' },
  { id: 'bank', name: 'Transferencia', status: 'AVAILABLE' },
]

export function Messages() {
  // Holds the ids of closed notices. Closing 'pse' gives ['pse'], which makes its visibleToast
  // false on the next render; no code here takes an id out again.
  const [closed, setClosed] = useState<string[]>([])
  // onCloseToast takes an id and returns the handler, so the state changes on the press and not
  // while the list is being drawn.
  return (
    <Section title="Avisos">
      <InfoBanner
        leftContent={<Avatar.Icon size="xs" color="neutral" icon={<Icon name="heart" />} />}
        title="Camila está en tus favoritos"
        description="Ya tenemos los datos de su cuenta"
        cta="Cambiarlos"
        onPressCta={nothing}
      />
      <InfoBanner title="Solo con título" />
      <Message onClose={nothing}>
        <Text.Title>Ya puedes recibir con tu llave</Text.Title>
        <Text.Body>Compártela con quien te va a enviar</Text.Body>
      </Message>
      <MethodsStatuses
        methods={methods.map((method) => ({ ...method, visibleToast: !closed.includes(method.id) }))}
        onCloseToast={(id) => () => setClosed([...closed, id])}
        translationNamespace="feature-module-cash-out"
      />
      <View style={{ flexDirection: 'row' }}>
        <SuccessToast title="Listo, guardamos tu llave" description="Ya puedes usarla" onClose={nothing} />
      </View>
    </Section>
  )
}
