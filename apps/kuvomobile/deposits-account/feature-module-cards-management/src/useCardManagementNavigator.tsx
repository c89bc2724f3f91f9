import {
  beginsAt,
  type createKuvoStackNavigator,
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsCardsManagementRoutes as Routes,
} from '@kuvo/util-navigation'
import { useState } from 'react'
import { DepositsCardsManagementNavigator, Screens } from './CardsManagementScreens'

type Stack = Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>

/** A link could say that a card is frozen, or open its PIN to somebody who hasn't shown who they are. */
const fromCard = beginsAt(Routes.CARD_DETAILS)

/** The cards' screens for the stack of whoever is logged in: `{useCardManagementNavigator(Stack)()}` */
export function useCardManagementNavigator(stack: Stack) {
  const [render] = useState(() => createScreens(stack))
  return render
}

function createScreens({ Group, Screen }: Stack) {
  const BankingProductsGroupScreens = () => (
    <Group screenOptions={{ headerShown: false }}>
      <Screen name={Routes.CARD_DETAILS} component={Screens.CardDetails} />
      <Screen name={FeatureModuleDepositsAccountRoutes.CARDS_MANAGEMENT} component={DepositsCardsManagementNavigator} />
      <Group screenLayout={fromCard} screenOptions={{ presentation: 'transparentModal', animation: 'fade' }}>
        <Screen name={Routes.CARD_CLOSE_REQUEST} component={Screens.CardCloseRequest} />
        <Screen name={Routes.CARD_FREEZE_CONFIRMATION} component={Screens.CardFreezeConfirmation} />
        <Screen name={Routes.CARD_UNFREEZE_CONFIRMATION} component={Screens.CardUnfreezeConfirmation} />
        <Screen name={Routes.CARD_SETTINGS} component={Screens.CardSettings} />
        <Screen name={Routes.CARD_DELETE_CONFIRMATION} component={Screens.CardDeleteConfirmation} />
      </Group>
      <Group screenLayout={fromCard}>
        <Screen
          name={Routes.CARD_UPDATE_FEEDBACK}
          component={Screens.CardUpdateFeedback}
          options={{ animation: 'fade' }}
        />
        <Screen name={Routes.CARD_LOST_REPORT} component={Screens.CardLostReport} />
        <Screen name={Routes.CARD_CHANGE_PIN} component={Screens.CardChangePin} />
        <Screen name={Routes.CARD_CHECK_PIN} component={Screens.CardCheckPin} />
      </Group>
    </Group>
  )
  return BankingProductsGroupScreens
}
