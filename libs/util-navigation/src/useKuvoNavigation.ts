import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

/** What screens rely on, whichever navigator shows them. In a tab navigator the operations of a stack are missing. */
export type KuvoNavigation = NativeStackNavigationProp<ParamListBase>

/** The platform's own navigation object, unchanged. */
export const useKuvoNavigation = () => useNavigation<NavigationProp<ParamListBase> & KuvoNavigation>()
