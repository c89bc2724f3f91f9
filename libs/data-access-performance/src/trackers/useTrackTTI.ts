/*
 * Times a component from its first render and reports at most once. A layout with the data there
 * leads to `Success`; leaving after the network's end but before that report leads to `Error`. The
 * marks and the layout callback are for the component to call.
 */
import { useEffect, useState } from 'react'
import { afterContent } from '../afterContent'
import { PerformanceAnalyticsService } from '../PerformanceAnalyticsService'
import { now, PerformanceEventName } from '../performanceEvents'

const NO_DATA = 'None'

/** Measures how long a component takes until a person can use it, and how much of that is the network's. */
export function useTrackTTI({ componentName, dataSource = NO_DATA }: { componentName: string; dataSource?: string }) {
  // Created once, so the start time and marks outlast later renders and the returned functions
  // stay the same.
  const [measure] = useState(() => createMeasure(componentName, dataSource))
  useEffect(() => () => measure.leave(), [measure])
  return {
    markNetworkStart: measure.markNetworkStart,
    markNetworkEnd: measure.markNetworkEnd,
    onLayout: measure.onLayout,
  }
}

function createMeasure(componentName: string, dataSource: string) {
  const startedAt = now()
  let networkStart: number | undefined
  let networkEnd: number | undefined
  let isReported = false

  const report = (status: 'Success' | 'Error') => {
    if (isReported) return
    // Set before the limit is checked, so a measure that took too long is dropped for good.
    isReported = true
    const service = PerformanceAnalyticsService.getInstance()
    const total = now() - startedAt
    // Without both marks the network counts as 0 and the whole time as rendering.
    const network = networkStart !== undefined && networkEnd !== undefined ? networkEnd - networkStart : 0
    if (total > service.getConfig().maxTTIMs) return
    service.track({
      name: PerformanceEventName.COMPONENT_INTERACTIVENESS_READY,
      properties: {
        component_name: componentName,
        total_tti_ms: Math.round(total),
        network_duration_ms: Math.round(network),
        render_duration_ms: Math.round(total - network),
        data_source: dataSource,
        status,
      },
    })
  }

  return {
    markNetworkStart() {
      // Only the first mark counts; a later fetch doesn't move it.
      networkStart ??= now()
    },
    markNetworkEnd() {
      networkEnd ??= now()
    },
    onLayout() {
      // A layout before the network's end may show only a placeholder, so it counts just for
      // components without a data source.
      if (networkEnd !== undefined || dataSource === NO_DATA) afterContent(() => report('Success'))
    },
    leave() {
      // Leaving before the network's end reports nothing.
      if (networkEnd !== undefined) report('Error')
    },
  }
}
