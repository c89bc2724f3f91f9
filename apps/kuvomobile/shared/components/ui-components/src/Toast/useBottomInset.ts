/*
 * Gives the bottom safe-area inset, or 0 without a provider, where the library's
 * `useSafeAreaInsets` would throw.
 */
import { use } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

export const useBottomInset = () => use(SafeAreaInsetsContext)?.bottom ?? 0
