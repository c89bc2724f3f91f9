/*
 * Assembles a working tab bar with an expanding menu, a popover with two placements, and a few
 * navigation pieces. Local state links them: the focused tab, the cart, the menu and the hint each
 * drive several props at once. The image for a newly added item is an inline SVG; it is
 * percent-encoded because a raw # in its colours would begin a fragment and cut the data address
 * short.
 */
import {
  BottomTabBarContainer,
  CustomBottomTabIcon,
  CustomBottomTabLabel,
  CustomCartBottomTabIcon,
  CustomTabBarStyle,
  FloatingBackButton,
  Grid,
  NavButton,
  Popover,
  VerticalTabBarContainer,
  VerticalTabItem,
  VerticalTabMainButton,
} from '@kuvo/ui-components'
import { Card } from '@kuvo/ui-components-mobile-legacy'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { type ComponentRef, useRef, useState } from 'react'
import { Pressable, View } from 'react-native'
import { Row, Section } from '../Section'

/**
 * The label is key, visible text and identity of a tab. The remaining fields are spread onto the
 * icon component, so their names must match its props. Renaming Carrito or Inicio here also means
 * changing the cart comparison and the initial focus below.
 */
const tabs = [
  { label: 'Inicio', defaultIcon: IconName.Home, focusedIcon: IconName.HomeFilled },
  { label: 'Tienda', defaultIcon: IconName.Bag, focusedIcon: IconName.BagFilled },
  { label: 'Carrito', defaultIcon: IconName.ShoppingCart, focusedIcon: IconName.ShoppingCartFilled },
  { label: 'Perfil', defaultIcon: IconName.User, focusedIcon: IconName.UserFilled },
]

// A picture that needs no server.
const shirt = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 70"><rect width="70" height="70" fill="#E7F0FE"/><circle cx="35" cy="35" r="20" fill="#FFA85A"/></svg>',
)}`

/**
 * For items that must look pressable but have no destination on this page.
 */
const nothing = () => {}

/**
 * The bar sits in a box of fixed height with negative side margins, so it can be tried inside a
 * scrolling page at a width beyond the section's content.
 */
export function Navigation() {
  // Holds a label from tabs, not an index, so reordering the tabs keeps the same one focused.
  const [focused, setFocused] = useState('Inicio')
  // Count and flag live together so one press changes both in a single render. Adding takes the
  // count from 2 to 3 and sets isPending, which asks the cart icon to play its animation; the flag
  // then stays set until the cart is emptied, which returns it to 0 and false.
  const [cart, setCart] = useState({ count: 2, isPending: false })
  // One flag opens the whole menu: it starts the container's animation, mounts the two items, and
  // marks the main button as selected and not collapsed. The items are absent from the tree while
  // it is false.
  const [isMenuOpen, setIsMenuOpen] = useState(false)
  // Holds visibility and placement in one value: undefined means hidden, while top or bottom means
  // shown on that side. This rules out a visible popover without a placement. Both the request to
  // close and the button inside clear it.
  const [hint, setHint] = useState<'top' | 'bottom' | undefined>()
  // Both hint buttons point the popover at this one view, the wrapper of the first button, so only
  // the side changes between them. The view is marked as not collapsable because Android may
  // otherwise flatten a plain wrapper out of the native tree, leaving nothing to measure.
  const anchor = useRef<ComponentRef<typeof View>>(null)

  // The cart tab is picked by its label and gets the extra quantity and animation props; the other
  // tabs share the plain icon.
  return (
    <>
      <Section title="Barra de abajo">
        <Row>
          <Button.Secondary size="sm" onPress={() => setCart({ count: cart.count + 1, isPending: true })}>
            Agregar al carrito
          </Button.Secondary>
          <Button.Ghost size="sm" onPress={() => setCart({ count: 0, isPending: false })}>
            Vaciarlo
          </Button.Ghost>
        </Row>
        <View style={{ height: 240, marginHorizontal: -24 }}>
          <BottomTabBarContainer>
            <View style={[CustomTabBarStyle.tabBar, { flexDirection: 'row', alignItems: 'center' }]}>
              {tabs.map(({ label, ...icons }) => (
                <Pressable
                  key={label}
                  role="tab"
                  onPress={() => setFocused(label)}
                  style={[CustomTabBarStyle.tabBarItem, { flex: 1, gap: 4 }]}
                >
                  {label === 'Carrito' ? (
                    <CustomCartBottomTabIcon
                      {...icons}
                      focused={focused === label}
                      itemQuantity={cart.count}
                      playAnimation={cart.isPending}
                      newItemImage={shirt}
                    />
                  ) : (
                    <CustomBottomTabIcon {...icons} focused={focused === label} />
                  )}
                  <CustomBottomTabLabel label={label} focused={focused === label} />
                </Pressable>
              ))}
            </View>
            <VerticalTabBarContainer animation={{ height: 180 }} animate={isMenuOpen}>
              {isMenuOpen && (
                <>
                  <VerticalTabItem
                    label="Crédito"
                    selected={false}
                    defaultIcon={IconName.CreditCard}
                    selectedIcon={IconName.CreditCard}
                    onPress={nothing}
                  />
                  <VerticalTabItem
                    label="Ahorros"
                    selected
                    defaultIcon={IconName.PiggyBank}
                    selectedIcon={IconName.PiggyBankFilled}
                    onPress={nothing}
                  />
                </>
              )}
              <VerticalTabMainButton
                label="Dinero"
                selected={isMenuOpen}
                collapsed={!isMenuOpen}
                onPress={() => setIsMenuOpen(!isMenuOpen)}
              />
            </VerticalTabBarContainer>
          </BottomTabBarContainer>
        </View>
      </Section>
      <Section title="Pistas">
        <Row>
          <View ref={anchor} collapsable={false}>
            <Button.Secondary size="sm" testID="opens-hint-above" onPress={() => setHint('top')}>
              Pista arriba
            </Button.Secondary>
          </View>
          <Button.Secondary size="sm" testID="opens-hint-below" onPress={() => setHint('bottom')}>
            Pista abajo
          </Button.Secondary>
        </Row>
        <Popover.Root
          from={anchor}
          isVisible={hint !== undefined}
          placement={hint}
          popoverVariant="DARK"
          popoverStyle={{ width: 300 }}
          onRequestClose={() => setHint(undefined)}
        >
          <Popover.Header>
            <Popover.Title>Tu plata gana todos los días</Popover.Title>
          </Popover.Header>
          <Popover.Body>
            <Popover.Description>Aquí ves cuánto ganaste este mes y cuánto llevas en el año.</Popover.Description>
          </Popover.Body>
          <Popover.Footer>
            <Button.Secondary size="sm" onPress={() => setHint(undefined)}>
              Entendido
            </Button.Secondary>
          </Popover.Footer>
        </Popover.Root>
      </Section>
      <Section title="Caminos">
        <NavButton title="Tus compras" icon={IconName.Receipt} onPress={nothing} />
        <NavButton title="Certificados, extractos y paz y salvo de tus créditos" onPress={nothing} />
        <View style={{ marginHorizontal: -8 }}>
          <Grid
            spacing={8}
            items={['Avances', 'Recargas', 'Servicios'].map((name) => (
              <Card key={name}>
                <Text.Title>{name}</Text.Title>
              </Card>
            ))}
          />
        </View>
        <View style={{ height: 80 }}>
          <FloatingBackButton onPress={nothing} />
        </View>
      </Section>
    </>
  )
}
