/*
 * Turns the offers and e-mail choices, plus the push setting, into rows that a page can draw. Each
 * row carries its texts, the switch's state and the handler for a change; the page supplies only
 * the way to look up a text. Reads that failed are collected into a single `retry`.
 */
import type { Toggle } from '@kuvo/ui-components-mobile-legacy'
import type { TFunction } from 'i18next'
import type { ComponentProps } from 'react'
import { useNotificationModal } from '../notifications/useNotificationModal'
import { useEmailChoice, useOffersChoice } from './data'

/** A way to hear from the company: its texts, and its switch. */
export interface NotificationItem extends ComponentProps<typeof Toggle> {
  titleItem: string
  description: string
}

export interface CommunicationPreferences {
  notifications: NotificationItem[]
  isPending: boolean
  /** Reads what couldn't be read; there only if something couldn't. */
  retry?: () => void
}

type T = TFunction<'feature-module-profile'>

export const useCommunicationPreferences = (t: T) => useChoices((key) => t(`notifications.${key}`))

export const useCommunicationPreferencesCF = (t: T) => useChoices((key) => t(key))

/** Only what takes effect: a choice that nobody keeps for this person isn't offered. */
function useChoices(textOf: (key: string) => string): CommunicationPreferences {
  // The keys also serve as the start of the text keys, as in `offers.title`, and their order is
  // the order of the rows.
  const choices = { offers: useOffersChoice(), email: useEmailChoice() }
  const { push, offerNotifications, confirmSwitchingOff } = useNotificationModal()

  const rowOf = (name: string, isSelected: boolean, onValueChange: (isWanted: boolean) => void): NotificationItem => ({
    titleItem: textOf(`${name}.title`),
    description: textOf(`${name}.description`),
    'aria-label': textOf(`${name}.title`),
    isSelected,
    onValueChange,
  })

  const notifications: NotificationItem[] = []
  for (const [name, { isOn, isChanging, hasFailed, change }] of Object.entries(choices)) {
    // Tests the type rather than the truth, because `false` is a choice that must be shown, while
    // null (nobody keeps it) and undefined (not read) are left out.
    if (typeof isOn !== 'boolean') continue
    // A press while a change is still under way is ignored, so one choice never has two writes
    // racing.
    const row = rowOf(name, isOn, (isWanted) => !isChanging && change(isWanted))
    const description = hasFailed ? textOf('not-changed') : row.description
    notifications.push({ ...row, description, 'aria-busy': isChanging })
  }
  // `false` still gives a row; only undefined leaves it out.
  if (push !== undefined)
    notifications.push(rowOf('push', push, (isWanted) => (isWanted ? offerNotifications() : confirmSwitchingOff())))

  // Only reads that never delivered a value count; a failed refresh keeps the old value and its
  // row.
  const failed = Object.values(choices).filter(({ isLoadingError }) => isLoadingError)
  return {
    notifications,
    isPending: Object.values(choices).some(({ isPending }) => isPending),
    retry: failed.length > 0 ? () => failed.forEach(({ refetch }) => void refetch()) : undefined,
  }
}
