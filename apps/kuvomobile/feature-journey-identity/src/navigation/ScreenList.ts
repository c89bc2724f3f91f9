import type { ComponentType } from 'react'

/** Screens by their route: each component is fetched when its screen first opens, so write `() => MyScreen`. */
export type ScreenList = Partial<Record<string, () => ComponentType>>
