import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, stage } from './stage'

/** Nothing here yet: a window with the morning in it. */
export function SceneWindow(props: DrawingProps) {
  const pane = useId()
  const light = useLight()
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Defs>
        <ClipPath id={pane}>
          <Path d="M64 152V80a56 56 0 0 1 112 0v72Z" />
        </ClipPath>
      </Defs>
      <Path d="M72 168L32 196H144L176 168Z" fill={colors.orange[200]} />
      <Path d="M56 152V80a64 64 0 0 1 128 0v72Z" fill={colors.kuvo[700]} />
      <Path d="M56 152V80a64 64 0 0 1 64-64 56 64 0 0 0-56 64v72Z" fill={colors.kuvo[900]} />
      <G clipPath={`url(#${pane})`}>
        <Path d="M64 16h112v136H64Z" fill={light.sky} />
        <Circle cx="148" cy="96" r="28" fill={light.sun} />
        <Path d="M56 136q32-40 72-8 28 16 56-4v32H56Z" fill={colors.green[400]} />
        <Path d="M56 136q28-36 62-15-30 4-34 35H56Z" fill={colors.green[700]} />
        <Path d="M120 16V152M64 84H176" stroke={colors.system[50]} strokeWidth="6" />
      </G>
      <Rect x="44" y="148" width="152" height="12" rx="6" fill={colors.kuvo[700]} />
      <Path d="M50 148H96v12H50a6 6 0 0 1 0-12Z" fill={colors.kuvo[900]} />
      <Ground />
    </Drawing>
  )
}
