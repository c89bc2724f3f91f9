/*
 * Holds the lower parts of a card: progress, expiry, and the buttons or links that lead on. Most
 * read the challenge and its words through useCard, which throws outside of a provider, while
 * IconLine and FooterLink live on their props alone. CardBody surrounds the bodies and gives them
 * less padding on the home. DescriptionWithButtonFragment hands over to ProgressFragment as soon
 * as it gets a customDate, even null.
 */
import { Touchable } from '@kuvo/ui-components'
import { ProgressBar } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, dateIsExpiring, daysRemaining, getFormattedDate } from '@kuvo/util-dates'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { isOver, phaseOf } from '../aggregation/phaseOf'
import { getProgress } from '../fragments/getProgress'
import { DAYS_TO_EXPIRE } from '../vocabulary/benefitCardConstants'
import { BenefitDefinitionType, BenefitStatus } from '../vocabulary/benefitEnums'
import { useCard, useIsTight } from './BenefitContext'
import { getExpirationTranslationKey } from './getExpirationTranslationKey'

interface IconLineProps {
  icon: string
  size?: number
  children?: ReactNode
}

/**
 * Both the line and its words may shrink, so a long text wraps beside the icon and doesn't push
 * past the edge.
 */
export function IconLine({ icon, size = 16, children }: IconLineProps) {
  const styles = useStyles()
  return (
    <View style={styles.line}>
      <Icon name={icon} size={size} />
      <Text.Body style={styles.words}>{children}</Text.Body>
    </View>
  )
}

/**
 * Outside of a card useIsTight is false, so the body keeps its wider padding there and doesn't
 * throw.
 */
export function CardBody({ children }: { children?: ReactNode }) {
  const styles = useStyles()
  return <View style={[styles.body, useIsTight() && styles.tight]}>{children}</View>
}

interface ProgressFragmentProps {
  /** What there is to do; the home's card has no room for it. */
  children?: ReactNode
  /**
   * Counts only without a footer: in the profile an open challenge shows its bar even where this
   * is false.
   */
  includeProgressBar?: boolean
  /** The last day, where it isn't the challenge's. */
  until?: string | null
}

export function ProgressFragment({ children, includeProgressBar = true, until }: ProgressFragmentProps) {
  const { translate, withFooter, ...challenge } = useCard()
  const { goalsProgress, expiresAt } = challenge
  const styles = useStyles()
  // Only the first goal is measured. The list may be empty, and then goal is undefined.
  const [goal] = goalsProgress
  // A bar says that there is a way to go.
  const isOpen = !isOver(phaseOf(challenge))
  // An until of null falls back to expiresAt, just as undefined does. If no date comes of it, the
  // line with the timer is left out.
  const date = getFormattedDate(until ?? expiresAt, DateFormats.COMPACT_LARGE_DATE)
  return (
    <CardBody>
      {withFooter && children}
      {isOpen && (withFooter || includeProgressBar) && (
        <ProgressBar percentage={getProgress(goal?.transactionsProgress, goal?.transactionsTarget)} />
      )}
      <View style={[styles.ends, !withFooter && styles.tightEnds]}>
        <Text.Title variant="group" intensity={isOpen ? undefined : '600'}>
          {translate('progress')}
        </Text.Title>
        {date ? <IconLine icon="timer-fast">{translate('date', { date })}</IconLine> : null}
      </View>
    </CardBody>
  )
}

/** Names a store only where it is told one. */
export function InvitationTextFragment({ allyName, invitationText }: { allyName?: string; invitationText?: string }) {
  const { translate } = useCard()
  // A given text wins unless it is empty. Otherwise the context 'ally' goes along only with a
  // name: 'Haz 2 compras en Casa Guadua' with a store, 'Haz 2 compras con tu cupo' without one.
  return (
    <Text.Body variant="large" intensity="strong">
      {invitationText || translate('invitation-text', { allyName, context: allyName && 'ally' })}
    </Text.Body>
  )
}

/**
 * Compared with the type in upper case, since a challenge may carry it as 'percentage_discount'.
 * As plain strings the list can be asked about any type.
 */
const discounts: string[] = [
  BenefitDefinitionType.CREDIT_POLICY,
  BenefitDefinitionType.PERCENTAGE_DISCOUNT,
  BenefitDefinitionType.FIXED_DISCOUNT,
]

/** Where a benefit can be used, and until when. */
export function DescriptionFragment() {
  const { translate, benefitExpiresAt, benefitStatus, type } = useCard()
  const isExpiring = dateIsExpiring(benefitExpiresAt, DAYS_TO_EXPIRE)
  const isGrantedDiscount = benefitStatus === BenefitStatus.GRANTED && discounts.includes(type.toUpperCase())
  const days = daysRemaining(benefitExpiresAt) ?? 0
  const date = getFormattedDate(benefitExpiresAt, DateFormats.COMPACT_LARGE_DATE)
  // Near the end the words take a number, before that a date. With 3 days left both values are 3
  // and the card says 'Te quedan 3 días'; with no date at all, the context asks for words that do
  // without one.
  const expiration = isExpiring ? { date: days, count: days } : { date, context: date ? undefined : 'undated' }
  return (
    <CardBody>
      {isGrantedDiscount && <IconLine icon="storefront">{translate('bottom-message')}</IconLine>}
      <IconLine icon="timer-fast">{translate(getExpirationTranslationKey(isExpiring, days), expiration)}</IconLine>
    </CardBody>
  )
}

interface DescriptionWithButtonProps {
  /** What the button does in place of leading to the challenge. */
  handleView?: () => void
  /** The end of a challenge that still goes on: in place of a button the card shows how far it is. */
  customDate?: string | null
}

export function DescriptionWithButtonFragment({ handleView, customDate }: DescriptionWithButtonProps) {
  const { translate, expiresAt, allyData, handleViewMore } = useCard()
  const styles = useStyles()
  // Compares with undefined alone, because null also means a challenge that goes on, only without
  // an end of its own to show. A truthiness check would bring the button back for it. On this path
  // handleView has no effect.
  if (customDate !== undefined) {
    return (
      <ProgressFragment until={customDate}>
        <InvitationTextFragment allyName={allyData?.name} />
      </ProgressFragment>
    )
  }
  const date = getFormattedDate(expiresAt, DateFormats.COMPACT_LARGE_DATE)
  return (
    <CardBody>
      <View style={styles.ends}>
        <IconLine icon="timer-fast">{translate('date', { date, context: date ? undefined : 'undated' })}</IconLine>
        <Button.Primary size="sm" onPress={() => (handleView ?? handleViewMore)()}>
          {translate('action')}
        </Button.Primary>
      </View>
    </CardBody>
  )
}

/**
 * The icon is larger here than IconLine's own default of 16, which still holds for the lines in
 * the other bodies.
 */
export const DescriptionSingleFragment = ({ children, icon = 'timer-fast', size = 24 }: Partial<IconLineProps>) => (
  <CardBody>
    <IconLine icon={icon} size={size}>
      {children}
    </IconLine>
  </CardBody>
)

interface ButtonSingleProps {
  buttonText: string
  handleView?: () => void
  iconName?: string
}

/**
 * Without a handleView the link leads where the card itself leads.
 */
export function ButtonSingleFragment({ buttonText, handleView, iconName = 'chevron-right' }: ButtonSingleProps) {
  const { handleViewMore } = useCard()
  return <FooterLink text={buttonText} icon={iconName} onPress={handleView ?? handleViewMore} />
}

export function StandardFooterFragment() {
  const { translate, handleViewMore } = useCard()
  return <FooterLink text={translate('view-more')} onPress={handleViewMore} />
}

interface FooterLinkProps {
  text: string
  icon?: string
  onPress: () => void
}

/**
 * The handler is called without the press event, so one with optional parameters can't take the
 * event for an argument.
 */
export function FooterLink({ text, icon = 'chevron-right', onPress }: FooterLinkProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={() => onPress()} style={styles.footer}>
      <Text.Interactive color="interactive">{text}</Text.Interactive>
      <Icon name={icon} size={16} color="interactive" />
    </Touchable>
  )
}

/**
 * With flexGrow a body fills a frame of fixed height and centres its contents. In CardBody tight
 * comes after body, so it replaces only the vertical padding. The negative margin of tightEnds
 * takes back part of the gap above the row.
 */
const useStyles = makeStyles((theme) => ({
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing12,
  },
  // On the narrowest phones both ends take two lines, and have to fit too.
  tight: { paddingVertical: theme.Spacing4 },
  tightEnds: { marginTop: -theme.Spacing4 },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  words: { flexShrink: 1 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: theme.Size48,
    paddingHorizontal: theme.Spacing16,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBackgroundBaseStronger,
  },
}))
