/*
 * Shows the text buttons, the navigation buttons and the loader in their kinds, sizes and states.
 * A single list of kind names drives both button families, so the rows can be compared kind by
 * kind. No button has a press handler; the page is only for looking.
 */
import { Button, Icon, Loader, LoaderSizes, NavButton } from '@kuvo/ui-kit'
import { View } from 'react-native'
import { Note, Row, Section } from '../Section'

/**
 * `as const` keeps the literal names, which lets them index `Button` and `NavButton` with type
 * checking. A name added here must exist in both.
 */
const kinds = ['Primary', 'Secondary', 'Ghost'] as const
/**
 * Gives the normal, disabled and loading buttons in a row equal widths, whatever they draw inside.
 */
const cell = { flex: 1 }

/**
 * Loader sizes come from the kit's own list, so a new size appears here by itself with its name
 * below.
 */
export function Buttons() {
  return (
    <>
      <Section title="Botones">
        {kinds.map((kind) => {
          // JSX needs a capitalised variable here: a computed member such as `Button[kind]` cannot
          // be written as a tag.
          const Kind = Button[kind]
          return (
            <Row key={kind}>
              <Kind style={cell} isSquare>
                Pagar
              </Kind>
              <Kind style={cell} isSquare disabled>
                Pagar
              </Kind>
              <Kind style={cell} isSquare isLoading>
                Pagar
              </Kind>
            </Row>
          )
        })}
        <Row>
          <Button.Primary size="sm">Ver más</Button.Primary>
          <Button.Secondary
            size="sm"
            iconLeft={<Icon name="sliders-horizontal" size={20} color="kuvo" intensity="700" />}
          >
            Filtrar
          </Button.Secondary>
          <Button.Ghost size="sm">Cambiar</Button.Ghost>
        </Row>
        <Row>
          <Button.Primary size="sm" disabled>
            Ver más
          </Button.Primary>
          <Button.Secondary size="sm" isLoading>
            Filtrar
          </Button.Secondary>
          <Button.Secondary isSquare accessibilityLabel="Guardar">
            <Icon name="heart" color="kuvo" intensity="700" />
          </Button.Secondary>
        </Row>
        <Button.Primary isFullWidth iconLeft={<Icon name="receipt" color="contrast" />}>
          Pagar $ 186.400
        </Button.Primary>
      </Section>
      <Section title="Botones de navegación">
        {kinds.map((kind) => {
          const Kind = NavButton[kind]
          return (
            <Row key={kind}>
              <Kind size="sm" icon={<Icon name="left" />} />
              <Kind size="md" icon={<Icon name="close" />} />
              <Kind size="md" icon={<Icon name="close" />} isFocused />
              <Kind size="md" icon={<Icon name="close" />} disabled />
              <Kind size="md" icon={<Icon name="close" />} isLoading />
            </Row>
          )
        })}
      </Section>
      <Section title="Cargador">
        <Row>
          {LoaderSizes.map((size) => (
            <View key={size}>
              <Loader size={size} />
              <Note>{size}</Note>
            </View>
          ))}
        </Row>
      </Section>
    </>
  )
}
