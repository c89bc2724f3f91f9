import type { ComponentProps } from 'react'
import { Text } from 'react-native'

export type FittingTextProps = ComponentProps<typeof Text>

/** A text that shrinks when it finds no room: an amount on half of the smallest phone needs just this. */
export const FittingText = (props: FittingTextProps) => <Text minimumFontScale={0.55} {...props} />
