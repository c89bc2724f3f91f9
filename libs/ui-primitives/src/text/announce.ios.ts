import { AccessibilityInfo } from 'react-native'

/** Says it once the voice has finished what it is saying. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
