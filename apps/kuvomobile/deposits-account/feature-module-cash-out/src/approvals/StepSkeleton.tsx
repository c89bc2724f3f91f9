import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Step } from '../components/Step'

/** A step whose facts are on their way; one can already leave. */
export const StepSkeleton = () => (
  <Step>
    <Skeleton style={{ height: 32 }} />
    <Skeleton style={{ height: 64 }} />
    <Skeleton style={{ height: 24 }} />
    <Skeleton rounded={16} style={{ height: 120 }} />
  </Step>
)
