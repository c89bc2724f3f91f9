/*
 * Sets `inert` through a ref, which skips the null of unmounting.
 */
import type { ComponentProps } from 'react'
import type { View } from 'react-native'

export const outOfReach: ComponentProps<typeof View> = {
  ref: (view) => (view as unknown as HTMLElement | null)?.setAttribute('inert', ''),
}
