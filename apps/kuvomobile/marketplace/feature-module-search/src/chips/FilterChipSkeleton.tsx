import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentProps } from 'react'

export const BaseSkeleton = (props: ComponentProps<typeof Skeleton>) => (
  <Skeleton colorScheme="neutral_strong" reverseAnimation {...props} />
)

export const FilterChipSkeleton = () => <BaseSkeleton rounded={12} style={{ width: 120, height: 40 }} />
