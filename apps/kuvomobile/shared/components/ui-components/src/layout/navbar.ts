import { initialWindowMetrics } from 'react-native-safe-area-context'

export const NAVBAR_HEIGHT = 60

// The bar may lie over the thin line of a gesture phone, but not over the three buttons of an older one.
const systemBar = initialWindowMetrics?.insets.bottom ?? 0
const hasSystemButtons = systemBar > 40

/** From the floating bar to the screen's edge. */
export const NAVBAR_DEVICE_MARGIN = hasSystemButtons ? systemBar + 8 : 26

/** The same with some air above the bar. */
export const NAVBAR_SAFE_BOTTOM_MARGIN = NAVBAR_DEVICE_MARGIN + 16

/** All that the bar takes from the bottom of a screen. */
export const NAVBAR_TOTAL_MARGIN = NAVBAR_HEIGHT + NAVBAR_SAFE_BOTTOM_MARGIN
