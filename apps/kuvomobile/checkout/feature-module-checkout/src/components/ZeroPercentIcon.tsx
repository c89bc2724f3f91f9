import { Path, Rect, Svg } from 'react-native-svg'

const [WIDTH, HEIGHT, TILE, RADIUS] = [37.9985, 18.0912, 18.9992, 4.83062]

/** "0 %" on two tiles. */
export const ZeroPercentIcon = ({ height = 18 }: { height?: number }) => (
  <Svg width={(height * WIDTH) / HEIGHT} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} fill="none">
    <Rect width={TILE} height={HEIGHT} rx={RADIUS} fill="#FF8627" />
    <Rect x={TILE} width={TILE} height={HEIGHT} rx={RADIUS} fill="#0078F1" />
    <Rect x={6.2} y={4} width={6.6} height={10.1} rx={3.3} stroke="white" strokeWidth={2.2} />
    <Path
      d="M25.3 13.6 31.7 4.5M24.9 6.4a1.4 1.4 0 1 0 2.8 0 1.4 1.4 0 1 0-2.8 0M29.3 11.7a1.4 1.4 0 1 0 2.8 0 1.4 1.4 0 1 0-2.8 0"
      stroke="#F5F4EB"
      strokeWidth={1.7}
      strokeLinecap="round"
    />
  </Svg>
)
