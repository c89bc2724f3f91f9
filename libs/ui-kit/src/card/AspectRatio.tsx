import type { ComponentProps } from 'react'
import { View } from 'react-native'

export const ratioMap = {
  '1:1': 1,
  '2:1': 2,
  '3:2': 3 / 2,
  '2:3': 2 / 3,
  '4:3': 4 / 3,
  '3:4': 3 / 4,
  '16:9': 16 / 9,
  '9:16': 9 / 16,
} as const

export interface AspectRatioProps extends ComponentProps<typeof View> {
  ratio?: keyof typeof ratioMap
}

/** As wide as its place allows, as high as the ratio says. */
export function AspectRatio({ ratio = '1:1', style, ...rest }: AspectRatioProps) {
  return <View {...rest} style={[{ width: '100%', aspectRatio: ratioMap[ratio] }, style]} />
}
