import { useClientToggle } from '@kuvo/shared-hooks'
import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { openURLExternally } from '@kuvo/utils'
import { type ComponentProps, use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { courierOf, progressOf } from '../parcel'
import { DeliveryStatus, type PurchasePackage } from '../types'
import { isWebPage } from './CourierDetails'
import { PurchaseCard } from './PurchaseCard'
import { PackageOrderStepper, StepContext, StepStatuses, type TrackingStep, useGetSteps } from './stepper'

type FrameProps = ComponentProps<typeof PurchaseCard>

interface Props extends FrameProps {
  packageInfo?: PurchasePackage
}

/** Where a parcel stands. Without the new tracking, what was cancelled or lost gets no steps but a word. */
export function PackageOrderStatusCard({ packageInfo = {} as PurchasePackage }: Props) {
  const hasNewTracking = useClientToggle('ENABLE_NEW_ORDER_TRACKING')
  const { deliveryStatus, trackingInfo } = packageInfo.deliveryDetails ?? {}
  if (!hasNewTracking && deliveryStatus === DeliveryStatus.CANCELED) {
    return <OrderCanceled testID="test-variant-canceled" />
  }
  if (!hasNewTracking && deliveryStatus === DeliveryStatus.UNKNOWN) {
    return trackingInfo?.trackingNumber ? (
      <OrderUnknown testID="test-variant-unknown" />
    ) : (
      <OrderUnavailable testID="test-variant-unavailable" />
    )
  }
  return <OrderDefault testID="test-variant-default" packageInfo={packageInfo} />
}

const useStatusTexts = () =>
  useTranslation('feature-module-purchases', { keyPrefix: 'package-detail.optimal.order-info' }).t

const Title = (props: TypographyProps) => <Typography variant="TitleMdStrong" numberOfLines={2} {...props} />
const Description = (props: TypographyProps) => <Typography variant="BodyMdDefault" {...props} />

export function OrderCanceled(props: FrameProps) {
  const t = useStatusTexts()
  const styles = useStyles()
  return (
    <PurchaseCard {...props} style={[styles.notice, props.style]}>
      <Avatar.Icon color="danger" size="md" icon={<Icon name="warning" color="danger" />} />
      <Typography variant="BodyMdDefault" style={styles.words}>{`${t('delivery-status.canceled')}.`}</Typography>
    </PurchaseCard>
  )
}

export function OrderUnknown(props: FrameProps) {
  const t = useStatusTexts()
  return (
    <PurchaseCard {...props}>
      <Title>{t('title')}</Title>
      <Typography variant="TitleMdStrong" color="ColorTextBaseDefault">
        {t('delivery-status.sub-title-unknown')}
      </Typography>
      <Description>{t('delivery-status.unknown')}</Description>
    </PurchaseCard>
  )
}

export function OrderUnavailable(props: FrameProps) {
  const t = useStatusTexts()
  return (
    <PurchaseCard {...props}>
      <Title>{t('title')}</Title>
      <Description>{t('delivery-status.unavailable')}</Description>
    </PurchaseCard>
  )
}

/** The four steps, as far as the parcel has come, with the day of each. */
export function OrderDefault({ packageInfo = {} as PurchasePackage, ...rest }: Props) {
  const t = useStatusTexts()
  const styles = useStyles()
  const tellsArrival = useClientToggle('ENABLE_PURCHASE_ETA')
  const { deliveryStatus, deliveryDescription } = packageInfo.deliveryDetails ?? {}
  const { steps, currentStep } = useGetSteps({ deliveryStatus })
  const progress = progressOf(packageInfo)
  const courier = courierOf(packageInfo)
  const page = courier?.url
  // What has no step of its own says in words how it stands.
  const words = {
    [DeliveryStatus.IN_TRANSIT]: t('delivery-status.in-transit'),
    [DeliveryStatus.CANCELED]: `${t('delivery-status.canceled')}.`,
    [DeliveryStatus.UNKNOWN]: courier ? t('delivery-status.unknown') : t('delivery-status.unavailable'),
  }
  const news = deliveryStatus && Object.hasOwn(words, deliveryStatus) && words[deliveryStatus as keyof typeof words]

  function statusOf(step: TrackingStep) {
    if (currentStep.includes(step)) return StepStatuses.ACTIVE
    return step.index <= progress ? StepStatuses.COMPLETE : StepStatuses.INACTIVE
  }
  return (
    <PurchaseCard {...rest} style={[styles.card, rest.style]}>
      <Title>{t('title')}</Title>
      {news ? <Description>{news}</Description> : null}
      <View>
        <PackageOrderStepper steps={steps} statusOf={statusOf}>
          {(step) => <StepWords step={step} packageInfo={packageInfo} />}
        </PackageOrderStepper>
      </View>
      {tellsArrival && deliveryDescription ? (
        <Typography variant="BodyMdDefault" color="ColorTextBaseWeak">
          {deliveryDescription}
        </Typography>
      ) : null}
      {isWebPage(page) && (
        <Typography
          role="link"
          variant="ActionSmUnderlined"
          color="ColorTextPrimaryDefault"
          onPress={() => void openURLExternally(page)}
        >
          {t('courier-page')}
        </Typography>
      )}
    </PurchaseCard>
  )
}

const labels = {
  ACTIVE: { variant: 'BodyMdStrong', color: 'ColorTextBaseStrong' },
  COMPLETE: { variant: 'BodyMdDefault', color: 'ColorTextBaseDefault' },
  INACTIVE: { variant: 'BodyMdDefault', color: 'ColorTextBaseWeakest' },
} as const

function StepWords({ step, packageInfo }: { step: TrackingStep; packageInfo: PurchasePackage }) {
  const { status } = use(StepContext)
  const entry = packageInfo.statusTimeline?.findLast((entry) => entry.status === step.status)
  const day = getFormattedDate(entry?.updatedAt, DateFormats.DAY_AND_MONTH)
  return (
    <>
      <Typography {...labels[status]} aria-current={status === StepStatuses.ACTIVE ? 'step' : undefined}>
        {step.title}
      </Typography>
      {day ? (
        <Typography variant="CaptionSmDefault" color="ColorTextBaseWeak">
          {day}
        </Typography>
      ) : null}
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { gap: theme.Spacing12 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  words: { flex: 1 },
}))
