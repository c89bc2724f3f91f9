import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'

/** A camera inside runs only while its screen is in front. */
export const CameraFocusGuard = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null)
