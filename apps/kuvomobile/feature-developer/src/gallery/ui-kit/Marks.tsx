/*
 * Shows the kit's static pieces: text styles, tags, badges, avatars, banners, cards, headers and
 * logos. Where the kit exports a list of variants, sizes or colours, the code maps over it, so a
 * new entry shows up without a change here. Title variants and header backgrounds are listed by
 * hand and have to be extended by hand. It holds no state, and its close handlers do nothing, so a
 * banner is not removed by them.
 */
import {
  AspectRatio,
  Avatar,
  AvatarColors,
  AvatarSizes,
  Badge,
  Banner,
  BannerTypes,
  Button,
  badgeVariants,
  Card,
  CardContent,
  Header,
  Icon,
  Logo,
  logoSizes,
  NavButton,
  Tag,
  Text,
  tagTypes,
} from '@kuvo/ui-kit'
import { View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * Matched to `BannerTypes` by position, not by name: the banner at index 2 gets 'success'.
 * Reordering either list changes the pairing, and a sixth type would get an undefined icon.
 */
const icons = ['info', 'timer-fast', 'success', 'timer-fast', 'warning'] as const

/**
 * Banners at even indexes get a close handler and those at odd indexes get undefined, so both
 * forms appear: 0, 2 and 4 with it, 1 and 3 without. The image avatars use paths that start with a
 * slash, which a browser resolves against the host that serves the page. In the last logo row two
 * maps use the same sizes as keys; that does not clash, because React compares keys within each
 * array separately.
 */
export function Marks() {
  return (
    <>
      <Section title="Textos">
        <Text.Display variant="large">Compra hoy</Text.Display>
        <Text.Display>Paga con la cuenta clara</Text.Display>
        {(['screen', 'section', 'subsection', 'body', 'group', 'caption'] as const).map((variant) => (
          <Text.Title key={variant} variant={variant}>
            Título {variant}
          </Text.Title>
        ))}
        <Text.Body variant="large">Antes de aceptar ves cada cuota, su fecha y el total.</Text.Body>
        <Text.Body intensity="weak">Sin letra pequeña.</Text.Body>
        <Text.Legal underlined>Términos y condiciones</Text.Legal>
        <Text.Interactive color="interactive" intensity="700">
          Ver todos
        </Text.Interactive>
      </Section>
      <Section title="Etiquetas">
        <Row>
          {tagTypes.map((type) => (
            <Tag key={type} type={type} label={`Tipo ${type}`} />
          ))}
          <Tag type="success" icon="check" label="Al día" />
        </Row>
        <Row>
          {badgeVariants.map((variant) => (
            <Badge key={variant} variant={variant} text={variant} />
          ))}
          <Badge text="2" />
        </Row>
      </Section>
      <Section title="Avatares">
        <Row>
          {AvatarColors.map((color) => (
            <Avatar.Initials key={color} name="Valentina Rojas" color={color} />
          ))}
        </Row>
        <Row>
          {AvatarSizes.map((size) => (
            <Avatar.Icon key={size} size={size} icon={<Icon name="storefront" color="kuvo" intensity="700" />} />
          ))}
          <Avatar.Image source={{ uri: '/no-such-picture.png' }} />
          <Avatar.Image source={{ uri: '/favicon.ico' }} size="sm" />
        </Row>
      </Section>
      <Section title="Avisos en la página">
        {BannerTypes.map((type, index) => (
          <Banner
            key={type}
            type={type}
            title="Tu cuota vence hoy"
            description="Págala antes de las 11:59 p. m."
            avatarIcon={icons[index]}
            onClose={index % 2 === 0 ? () => undefined : undefined}
          />
        ))}
        <Banner title="Solo un título" avatarIcon="info" onClose={() => undefined} />
        <Banner
          type="info"
          title="Entra con tu huella"
          description="Es más rápido y solo tú puedes hacerlo."
          avatarIcon="fingerprint-simple"
          cta={<Button.Primary size="sm">Activar</Button.Primary>}
        />
      </Section>
      <Section title="Tarjetas">
        <Row>
          <Card>
            <AspectRatio ratio="4:3">
              <View />
            </AspectRatio>
            <CardContent>
              <Text.Title>Tarjeta</Text.Title>
            </CardContent>
          </Card>
          <Card variant="contrast">
            <CardContent>
              <Text.Title>Contraste</Text.Title>
            </CardContent>
          </Card>
        </Row>
      </Section>
      <Section title="Encabezado y marca">
        {(['none', 'default', 'subtle', 'strong'] as const).map((background) => (
          <Header.Root key={background} background={background}>
            <Header.LeftContent>
              <NavButton.Secondary size="sm" icon={<Icon name="left" />} />
            </Header.LeftContent>
            <Header.MainContent>
              <Logo.Primary size="sm" />
            </Header.MainContent>
            <Header.RightContent />
          </Header.Root>
        ))}
        <Row>
          {logoSizes.map((size) => (
            <Logo.Primary key={size} size={size} />
          ))}
        </Row>
        <Row>
          {logoSizes.map((size) => (
            <Logo.Shorthand key={size} size={size} />
          ))}
          {logoSizes.map((size) => (
            <Logo.Avatar key={size} size={size} />
          ))}
        </Row>
        <Logo.Primary testID="logo" merchantLogo={<Text.Title variant="section">Casa Guadua</Text.Title>} />
      </Section>
    </>
  )
}
