import type { ComponentProps } from 'react'
import { CheckoutSkeleton } from '../../../components/CheckoutSkeleton'

export const LoadingState = (props: ComponentProps<typeof CheckoutSkeleton>) => <CheckoutSkeleton {...props} />
