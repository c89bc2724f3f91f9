import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, createContext, Fragment, type ReactNode, use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { STEPS } from '../parcel'
import type { DeliveryStatus } from '../types'

export const StepStatuses = { ACTIVE: 'ACTIVE', COMPLETE: 'COMPLETE', INACTIVE: 'INACTIVE' } as const
export type StepStatus = keyof typeof StepStatuses

export const StepContext = createContext<{ status: StepStatus }>({ status: StepStatuses.INACTIVE })

export interface TrackingStep {
  index: number
  title: string
  status: DeliveryStatus
}

/** The four steps in words, and the one at which a parcel stands, if it stands at one. */
export function useGetSteps({ deliveryStatus }: { deliveryStatus?: string | null }) {
  const { t } = useTranslation('feature-module-purchases', {
    keyPrefix: 'package-detail.optimal.order-info.delivery-status',
  })
  const titles = {
    CONFIRMED: t('confirmed'),
    INVOICED: t('invoiced'),
    SHIPPED: t('shipped'),
    DELIVERED: t('delivered'),
  }
  const steps = STEPS.map((status, index): TrackingStep => ({ index, title: titles[status], status }))
  return { steps, currentStep: steps.filter(({ status }) => status === deliveryStatus) }
}

interface PackageOrderStepperProps {
  steps: TrackingStep[]
  statusOf: (step: TrackingStep) => StepStatus
  children: (step: TrackingStep) => ReactNode
}

/** The steps from top to bottom, each with its dot. */
export function PackageOrderStepper({ steps, statusOf, children }: PackageOrderStepperProps) {
  const styles = useStyles()
  return steps.map((step) => (
    <Fragment key={step.index}>
      {step.index > 0 && <View style={styles.line} />}
      <StepContext value={{ status: statusOf(step) }}>
        <View style={styles.step}>
          <StepIndicator style={styles.beside} />
          <View style={styles.words}>{children(step)}</View>
        </View>
      </StepContext>
    </Fragment>
  ))
}

export function StepIndicator({ style, ...rest }: ComponentProps<typeof View>) {
  const styles = useStyles()
  const { status } = use(StepContext)
  return (
    <View {...rest} style={[styles.dot, status === StepStatuses.INACTIVE ? styles.ahead : styles.reached, style]} />
  )
}

const useStyles = makeStyles((theme) => ({
  dot: { width: theme.Size8, height: theme.Size8, borderWidth: 1, borderRadius: theme.Size8 },
  ahead: { backgroundColor: theme.ColorBackgroundBaseDefault, borderColor: theme.ColorBorderBaseWeak },
  reached: {
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
    borderColor: theme.ColorBackgroundPrimaryDefault,
  },
  step: { flexDirection: 'row', gap: theme.Spacing12 },
  beside: { marginTop: theme.Spacing8 },
  words: { flex: 1 },
  line: { width: 2, height: theme.Spacing12, marginLeft: 3, backgroundColor: theme.ColorBorderBaseWeak },
}))
