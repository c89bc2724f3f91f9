import { Place, renderScreen } from '@kuvo/render-screen'
import { type ClientData, lendingSlice, lendingStore } from '@kuvo/shared-feature-lending'
import { UserRole } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentType } from 'react'

/** Opens a screen or a widget of lending for a client; `place` says where the person is then. */
export async function openLending(
  Screen: ComponentType,
  client: ClientData,
  params: object = {},
  others: Record<string, ComponentType> = {},
) {
  const { store, navigation } = await renderScreen(Screen, {
    params,
    others: { FEATURE_JOURNEY_CHECKOUT_MAIN: Place, ...others },
    Wrapper: ModalProvider,
    reducers: { lending: lendingStore },
    state: {
      auth: { id: 'ana', role: UserRole.CLIENT_USER },
      lending: lendingStore(undefined, lendingSlice.actions.updateClientDataBulk(client)),
    },
  })
  return { store, navigation, place: () => navigation.getCurrentRoute() }
}
