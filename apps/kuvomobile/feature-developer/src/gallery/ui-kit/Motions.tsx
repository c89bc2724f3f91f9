/*
 * Shows tabs, floating messages, a tooltip and bottom sheets, the parts that move or lie over the
 * page. Tabs manage their own selection from a default value, messages are fired by calling
 * `snackbar`, the tooltip follows local state, and the modal sheet is opened through a ref. The
 * fixed sheet belongs to the page, so this component only reports the press that asks for it. The
 * page has to supply the snackbar and modal providers around it.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import {
  BottomSheetModalComponent,
  Button,
  Icon,
  snackbar,
  Tabs,
  TabsBadgeVariant,
  TabsOrientation,
  TabsVariant,
  Text,
  Tooltip,
} from '@kuvo/ui-kit'
import { type ReactNode, useRef, useState } from 'react'
import { Row, Section } from '../Section'

/**
 * Each name is label, key and tab value at once, so the `defaultValue` strings must match one
 * exactly. The panel text lowercases it: 'Compras' becomes 'Aquí van tus compras'.
 */
const tabs = ['Compras', 'Avances', 'Pagos']
/**
 * Left empty so that the sheet's height comes from its content through `enableDynamicSizing`.
 * Being outside the component, it stays the same array across renders; do not add to it.
 */
const byContent: string[] = []

/**
 * The parent owns the open state because it draws that sheet beside the scroll view, not inside
 * it.
 */
interface MotionsProps {
  onScreenSheet: () => void
}

export function Motions({ onScreenSheet }: MotionsProps) {
  // Null until the modal mounts, so the button calls `present` with `?.`.
  const sheet = useRef<BottomSheetModal>(null)
  // The help button sets it to true; dismissing the tooltip or pressing its call to action sets it
  // back to false.
  const [isTipVisible, setIsTipVisible] = useState(false)
  return (
    <>
      <Section title="Pestañas">
        <Tabs defaultValue="Compras">
          <Tabs.List>
            {tabs.map((tab) => (
              <Tabs.Trigger key={tab} value={tab}>
                {tab}
              </Tabs.Trigger>
            ))}
          </Tabs.List>
          {tabs.map((tab) => (
            <Tabs.Content key={tab} value={tab}>
              <Text.Body variant="large">{`Aquí van tus ${tab.toLowerCase()}`}</Text.Body>
            </Tabs.Content>
          ))}
        </Tabs>
        <Tabs defaultValue="Avances" variant={TabsVariant.LINE}>
          <Tabs.List>
            <Tabs.Trigger value="Compras">
              <Text.Interactive intensity="600">Compras</Text.Interactive>
              <Tabs.Badge text="2" />
            </Tabs.Trigger>
            <Tabs.Trigger value="Avances">Avances</Tabs.Trigger>
            <Tabs.Trigger value="Pagos" disabled>
              Pagos
            </Tabs.Trigger>
          </Tabs.List>
        </Tabs>
        <Row>
          {[TabsVariant.PILL, TabsVariant.LINE].map((variant) => (
            <Tabs key={variant} defaultValue="Pagos" variant={variant} orientation={TabsOrientation.VERTICAL}>
              <Tabs.List>
                {tabs.map((tab) => (
                  <Tabs.Trigger key={tab} value={tab}>
                    {tab}
                  </Tabs.Trigger>
                ))}
              </Tabs.List>
            </Tabs>
          ))}
          <Tabs.Badge text="9+" variant={TabsBadgeVariant.DESTRUCTIVE} />
          <Tabs.Badge text="3" variant={TabsBadgeVariant.DEFAULT} />
        </Row>
      </Section>
      <Section title="Mensajes flotantes">
        <Row>
          <Button.Secondary
            size="sm"
            testID="opens-snackbar"
            onPress={() =>
              snackbar({
                description: 'Cambiaste tu dirección',
                actionLabel: 'Deshacer',
                // The follow-up message has no action of its own, so the chain ends after one
                // step. No address is stored, so nothing is really restored.
                onAction: () => snackbar({ description: 'Todo quedó como estaba' }),
              })
            }
          >
            Mensaje
          </Button.Secondary>
          <Button.Secondary
            size="sm"
            onPress={() => snackbar({ description: 'Guardando', loading: true, dismissible: false, position: 'top' })}
          >
            Guardando
          </Button.Secondary>
          <Tooltip
            visible={isTipVisible}
            onDismiss={() => setIsTipVisible(false)}
            title="Compra sin interés"
            description="Hasta 6 cuotas en la tienda."
            cta={{ label: 'Ir a la tienda', action: () => setIsTipVisible(false) }}
          >
            <Button.Secondary size="sm" testID="opens-tooltip" onPress={() => setIsTipVisible(true)}>
              Ayuda
            </Button.Secondary>
          </Tooltip>
          <Button.Secondary size="sm" testID="opens-sheet" onPress={() => sheet.current?.present()}>
            Hoja
          </Button.Secondary>
          <Button.Secondary size="sm" testID="opens-screen-sheet" onPress={onScreenSheet}>
            Hoja fija
          </Button.Secondary>
        </Row>
      </Section>
      <BottomSheetModalComponent ref={sheet} dismissible showBackdrop snapPoints={byContent} enableDynamicSizing>
        <SheetText />
      </BottomSheetModalComponent>
    </>
  )
}

/**
 * Shared by the modal sheet here and the fixed sheet of the page. `children` land between the text
 * and the button, which is where the page puts its phone input; without them nothing is drawn
 * there.
 */
export const SheetText = ({ children }: { children?: ReactNode }) => (
  <Section title="Revisemos tu conexión">
    <Text.Body variant="large" intensity="weak">
      Activa tus datos móviles y vuelve a intentar.
    </Text.Body>
    {children}
    <Button.Primary isFullWidth iconLeft={<Icon name="arrows-clockwise" color="contrast" />}>
      Intentar de nuevo
    </Button.Primary>
  </Section>
)
