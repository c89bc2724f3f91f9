import { useId } from 'react'
import { Circle, Defs, Pattern, Rect, Svg } from 'react-native-svg'

/** The torn edge at the foot of the paper. */
export function Scallops({ color }: { color: string }) {
  const id = useId()
  return (
    <Svg width="100%" height="8">
      <Defs>
        <Pattern id={id} width="16" height="8" patternUnits="userSpaceOnUse">
          <Circle cx="8" r="8" fill={color} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="8" fill={`url(#${id})`} />
    </Svg>
  )
}
