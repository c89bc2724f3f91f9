import { type NumberProp, Svg, type SvgProps } from 'react-native-svg'

export interface DrawingProps extends SvgProps {
  /** The height follows from it unless given too. */
  width?: NumberProp
}

interface CanvasProps extends DrawingProps {
  /** x, y, width and height of the drawing's own units. */
  canvas: [x: number, y: number, width: number, height: number]
}

export function Drawing({ canvas, width: givenWidth, height, ...rest }: CanvasProps) {
  const width = givenWidth ?? canvas[2]
  const ownHeight = typeof width === 'number' ? (width * canvas[3]) / canvas[2] : canvas[3]
  return <Svg viewBox={canvas.join(' ')} width={width} height={height ?? ownHeight} fill="none" {...rest} />
}
