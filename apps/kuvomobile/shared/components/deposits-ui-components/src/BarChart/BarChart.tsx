/*
 * Puts a scrolling bar chart together with optional lights at its left and right edges. The hook
 * and the bars get the same chart props; scrolling the bars feeds the hook, whose two animated
 * styles then drive the lights.
 */
import { View } from 'react-native'
import { BarChartEdgeIndicators } from './BarChartEdgeIndicators'
import { Bars, type BarsProps } from './Bars'
import { useBarChart } from './useBarChart'

interface BarChartProps extends BarsProps {
  /** Light over the edges behind which more bars lie. */
  showEdgeIndicators?: boolean
  /** The colour of the page, and the same without any opacity. */
  edgeIndicatorStartColor?: string
  edgeIndicatorEndColor?: string
  edgeIndicatorHeight?: number
}

export function BarChart({
  showEdgeIndicators = false,
  edgeIndicatorStartColor,
  edgeIndicatorEndColor,
  edgeIndicatorHeight,
  ...chart
}: BarChartProps) {
  // Runs even when the edge lights are off, since a hook can't be called conditionally. The
  // handler is set after the chart's own props and so replaces an onScroll among them.
  const { onScroll, leftIndicatorAnimatedStyle, rightIndicatorAnimatedStyle } = useBarChart(chart)
  return (
    <View>
      <Bars {...chart} onScroll={onScroll} scrollEventThrottle={16} />
      {showEdgeIndicators && (
        <BarChartEdgeIndicators
          leftIndicatorAnimatedStyle={leftIndicatorAnimatedStyle}
          rightIndicatorAnimatedStyle={rightIndicatorAnimatedStyle}
          startColor={edgeIndicatorStartColor}
          endColor={edgeIndicatorEndColor}
          height={edgeIndicatorHeight}
        />
      )}
    </View>
  )
}
