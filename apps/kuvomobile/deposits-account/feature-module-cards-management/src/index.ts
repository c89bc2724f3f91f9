import { Screens } from './CardsManagementScreens'

export { Screens as CardsManagementScreens } from './CardsManagementScreens'
export { Hooks as CardsManagementHooks } from './Hooks'
export { useCardManagementNavigator } from './useCardManagementNavigator'
export const CardsManagementHomeScreen = Screens.CardsHome
