import type { GetAccountQuery, GetPendingNotificationsQuery } from '@kuvo/shared-bff-util-documents'
import {
  type createKuvoStackNavigator,
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes,
  FeatureModuleDepositsSettingsRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { type Feature, ToCome, ToComeScreen } from './ToComeScreen'

export type Navigator = Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>

type Notification = GetPendingNotificationsQuery['getPendingNotifications'][number]
type NotificationCard<Kind> = ComponentType<{ notification: Extract<Notification, { __typename: Kind }> }>

/** What draws a notification of this kind, and opens what it asks for. One without a card isn't shown. */
export type NotificationCards = { [Kind in Notification['__typename']]?: NotificationCard<Kind> }

export interface WayToYieldsProps {
  account: GetAccountQuery['getAccount']['account']
  /** Hears from where the person came. */
  handleGoToYieldsSummary: (source: string) => void
}

const stack = (feature: Feature) => () => <ToComeScreen feature={feature} />

function screens(feature: Feature, routes: Record<string, string>) {
  const Screen = stack(feature)
  return ({ Group, Screen: Route }: Navigator) =>
    () => (
      <Group>
        {Object.values(routes).map((name) => (
          <Route key={name} name={name} component={Screen} />
        ))}
      </Group>
    )
}

function useWayIntoOpening() {
  const navigation = useKuvoNavigation()
  return {
    currentProcessNavigation: async () =>
      navigation.navigate(FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION),
  }
}

/** What holds the places in the list of savings features until each is there: screens that say so, and no cards. */
export const toCome = {
  stack,
  tab: (feature: Feature) => () => <ToCome feature={feature} />,
  useWayIntoOpening,
  useCardScreens: screens('cards', {
    CARDS_MANAGEMENT: FeatureModuleDepositsAccountRoutes.CARDS_MANAGEMENT,
    ...FeatureModuleDepositsCardsManagementRoutes,
  }),
  useSettingsScreens: screens('settings', FeatureModuleDepositsSettingsRoutes),
  notificationCards: {} as NotificationCards,
  wayToYields: (_: WayToYieldsProps) => null,
}
