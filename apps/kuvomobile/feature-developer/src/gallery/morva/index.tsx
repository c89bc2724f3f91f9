import {
  AnimatedText,
  Avatar,
  Button,
  Checkbox,
  DarkTheme,
  Divider,
  Form,
  Header,
  Icon,
  Interactive,
  Loader,
  Logo,
  Text,
  useAnimatedTextRef,
} from '@kuvo/ui-components-mobile'
import { BaseTextInput } from '@kuvo/ui-primitives'
import { KuvoThemeProvider, makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Row, Section } from '../Section'

const buttons = Object.entries(Button)
const noop = () => {}

export default function MorvaPage() {
  return (
    <>
      <Components />
      <KuvoThemeProvider theme={DarkTheme}>
        <AtNight />
      </KuvoThemeProvider>
    </>
  )
}

function Components() {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <Buttons />
      <Section title="Formulario">
        <FormFields />
      </Section>
      <Section title="Selección">
        <Row>
          <Checkbox aria-label="Libre" />
          <Checkbox value aria-label="Elegida" />
          <Checkbox disabled aria-label="Inactiva" />
          <Checkbox value disabled aria-label="Elegida e inactiva" />
        </Row>
        <Checkbox value testID="recurrent-payment-checkbox">
          <Text.Body variant="large">Pagar cada mes en este comercio</Text.Body>
        </Checkbox>
      </Section>
      <Section title="Avatares">
        <Row>
          <Avatar.Icon icon="heart" />
          <Avatar.Icon icon="barricade" color="warning" />
          <Avatar.Icon icon="lock" color="neutral" />
          <Avatar.Icon icon="error" color="danger" />
          <Avatar.Icon icon="snowflake" color="info" />
          <Avatar.Icon icon="success" color="success" />
          <Avatar.Initials name="Valentina Ríos" />
          <Avatar.Image source={{ uri: '/no-existe.png' }} color="neutral" />
        </Row>
        <Row>
          {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
            <Avatar.Icon key={size} icon="heart" size={size} />
          ))}
        </Row>
      </Section>
      <Section title="Encabezados">
        <Header.Root>
          <Header.LeftContent>
            <Header.NavButton iconLeft={<Icon name="left" color="interactive" />} aria-label="Volver" onPress={noop} />
          </Header.LeftContent>
          <Header.MainContent>
            <Text.Title>Pagar cuota</Text.Title>
          </Header.MainContent>
          <Header.RightContent>
            <Header.NavButton iconLeft={<Icon name="close" color="interactive" />} aria-label="Cerrar" disabled />
          </Header.RightContent>
        </Header.Root>
        <Header.Root background="weak">
          <Header.LeftContent />
          <Header.MainContent>
            <Logo.Primary size="xs" />
          </Header.MainContent>
          <Header.RightContent>
            <Header.NavButton iconLeft={<Icon name="close" color="interactive" />} aria-label="Cerrar" onPress={noop} />
          </Header.RightContent>
        </Header.Root>
      </Section>
      <Section title="Marca">
        {(['xs', 'md', 'xl'] as const).map((size) => (
          <Row key={size}>
            <Logo.Primary size={size} />
            <Logo.CF size={size} />
          </Row>
        ))}
        <Row style={styles.brand}>
          <Logo.Primary color="white" />
          <Logo.CF color="white" />
        </Row>
        <Row>
          <Logo.Gif size="lg" />
          <Loader />
          <Loader size={16} />
        </Row>
      </Section>
      <Texts />
    </View>
  )
}

function AtNight() {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <Text.Title variant="section">De noche</Text.Title>
      <View style={styles.states}>
        <ButtonStates />
      </View>
      <Row>
        <Avatar.Icon icon="heart" />
        <Avatar.Icon icon="error" color="danger" />
        <Checkbox value aria-label="Elegida" />
        <Checkbox aria-label="Libre" />
      </Row>
      <FormFields />
    </View>
  )
}

function ButtonStates() {
  const styles = useStyles()
  return buttons.map(([name, Variant]) => (
    <Row key={name} style={styles.tight}>
      <Variant onPress={noop}>Pagar</Variant>
      <Variant disabled>Pagar</Variant>
      <Variant isLoading>Pagar</Variant>
    </Row>
  ))
}

function Buttons() {
  const styles = useStyles()
  return (
    <Section title="Botones">
      <ButtonStates />
      <Row style={styles.tight}>
        {(['sm', 'md', 'default', 'lg'] as const).map((size) => (
          <Button.Primary key={size} size={size} onPress={noop}>
            Pagar
          </Button.Primary>
        ))}
      </Row>
      <Row>
        <Button.Secondary
          size="sm"
          iconLeft={<Icon name="sliders-horizontal" size={16} color="interactive" />}
          onPress={noop}
        >
          Filtrar
        </Button.Secondary>
        <Button.Tertiary
          isSquare
          size="md"
          aria-label="Cerrar"
          iconLeft={<Icon name="close" color="interactive" />}
          onPress={noop}
        />
      </Row>
      <Button.Primary isFullWidth onPress={noop}>
        Pagar $ 186.400
      </Button.Primary>
    </Section>
  )
}

function FormFields() {
  return (
    <Form.Root>
      <Form.FormItem>
        <Form.FormLabel>Correo *</Form.FormLabel>
        <Form.FormControl>
          <BaseTextInput placeholder="Tu correo" aria-label="Correo" />
        </Form.FormControl>
        <Form.FormMessage color="neutral">Te enviamos ahí el certificado</Form.FormMessage>
      </Form.FormItem>
      <Form.FormItem>
        <Form.FormLabel>Cédula</Form.FormLabel>
        <Form.FormControl colorScheme="danger">
          <BaseTextInput defaultValue="12345" aria-label="Cédula" />
        </Form.FormControl>
        <Form.FormMessage>Le falta un número</Form.FormMessage>
      </Form.FormItem>
    </Form.Root>
  )
}

function Texts() {
  const status = useAnimatedTextRef()
  const fade = async () => {
    await status.current?.animate({ type: 'fadeOut', duration: 300 })
    await status.current?.animate({ type: 'fadeIn', duration: 300, delay: 200 })
  }
  return (
    <Section title="Textos">
      <AnimatedText ref={status}>
        <Text.Display variant="large">Tu bolsillo está listo</Text.Display>
      </AnimatedText>
      <Button.Secondary size="sm" onPress={fade}>
        Animar
      </Button.Secondary>
      {(['screen', 'section', 'subsection', 'group', 'body', 'legal'] as const).map((variant) => (
        <Text.Title key={variant} variant={variant}>
          Título {variant}
        </Text.Title>
      ))}
      <Text.Body variant="large">Cuerpo grande</Text.Body>
      <Text.Body>Cuerpo</Text.Body>
      <Divider />
      <Text.Legal color="neutral" intensity="weak">
        Tasa efectiva anual del 24 %
      </Text.Legal>
      <Interactive onPress={noop}>Ver términos</Interactive>
    </Section>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    padding: theme.spacing[24],
    gap: theme.spacing[32],
    backgroundColor: theme.color.background.neutral.weakest,
  },
  states: { gap: theme.spacing[12] },
  tight: { gap: theme.spacing[8] },
  brand: {
    padding: theme.spacing[16],
    borderRadius: theme.border.radius.round[16],
    backgroundColor: theme.color.background.interactive.default,
  },
}))
