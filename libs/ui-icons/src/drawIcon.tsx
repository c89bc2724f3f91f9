import type { ComponentType } from 'react'
import type { ColorValue } from 'react-native'
import { Path, Svg, type SvgProps } from 'react-native-svg'

type IconWeight = 'line' | 'solid'

export interface IconDrawingProps extends SvgProps {
  size?: number
  color?: ColorValue
  weight?: IconWeight
}

export interface IconEntry {
  component: ComponentType<IconDrawingProps>
  defaultWeight: IconWeight
}

// The set's outlines are 1.5 px wide at 24 px; this rim makes them 1.9 px, as wide as our own.
const rim = 4.27

// In a browser a drawing beside a long text would shrink.
const whole = { flexShrink: 0 }

function entry(path: string, canvas: number, defaultWeight: IconWeight): IconEntry {
  function IconDrawing({
    size = 24,
    color = 'currentColor',
    weight = defaultWeight,
    style,
    ...rest
  }: IconDrawingProps) {
    const outline = weight === 'line' && ({ stroke: color, strokeWidth: rim, strokeLinejoin: 'round' } as const)
    return (
      <Svg width={size} height={size} viewBox={`0 0 ${canvas} ${canvas}`} style={[whole, style]} {...rest}>
        <Path d={path} fill={color} {...outline} />
      </Svg>
    )
  }
  return { component: IconDrawing, defaultWeight }
}

export const lineIcon = (path: string) => entry(path, 256, 'line')
export const solidIcon = (path: string) => entry(path, 256, 'solid')
export const ownIcon = (path: string) => entry(path, 1024, 'solid')
