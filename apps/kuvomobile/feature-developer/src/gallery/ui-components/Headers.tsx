/*
 * Draws five header bars under one heading, varying title length, size and which handlers are
 * passed, with a do-nothing handler wherever a button needs one.
 */
import { Header, NavigationHeader } from '@kuvo/ui-components'
import { Section } from '../Section'

const nothing = () => {}

export function Headers() {
  return (
    <Section title="Encabezados">
      <NavigationHeader title="Pagar cuota" handleBack={nothing} handleClose={nothing} />
      <NavigationHeader title="Tratamiento de tus datos personales y autorizaciones" handleBack={nothing} size="sm" />
      <NavigationHeader title="Solo título" />
      <Header onBack={nothing} onClose={nothing} />
      <Header onClose={nothing} />
    </Section>
  )
}
