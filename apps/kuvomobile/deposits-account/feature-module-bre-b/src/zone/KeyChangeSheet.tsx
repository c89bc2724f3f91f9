import { Button, Text } from '@kuvo/ui-kit'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useBreBContext } from './BreBContext'
import { KeySheet, SheetMessage } from './KeySheet'
import { readable } from './keyTypes'
import type { SheetState, useKeyChangeSheet } from './useKeyChangeSheet'

interface KeyChangeSheetProps {
  sheet: ReturnType<typeof useKeyChangeSheet>
  /** The sheet's words, by its state: "confirmation.title". */
  t: (key: `${SheetState}.${'title' | 'description' | 'action-label'}`) => string
  /** What has to be said before confirming. */
  form?: ReactNode
  isIncomplete?: boolean
}

type ViewProps = Omit<KeyChangeSheetProps, 't'> & { description: string; actionLabel: string }

function Confirmation({ sheet: { statuses, actions }, description, actionLabel, form, isIncomplete }: ViewProps) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.key-change' })
  const { selectedKey } = useBreBContext()
  return (
    <>
      {selectedKey && <Text.Title variant="subsection">{readable(selectedKey)}</Text.Title>}
      <Text.Body variant="large" intensity="weak">
        {description}
      </Text.Body>
      {form}
      {statuses.isSlow && <Text.Body role="status">{t('working')}</Text.Body>}
      {statuses.isUnreachable && (
        <Text.Body role="alert" color="danger">
          {t('unreachable')}
        </Text.Body>
      )}
      <Button.Primary
        isFullWidth
        isLoading={statuses.isPending}
        disabled={isIncomplete}
        onPress={() => void actions.handleConfirm()}
      >
        {actionLabel}
      </Button.Primary>
    </>
  )
}

const Ended = ({ sheet, ...words }: ViewProps) => <SheetMessage {...words} onPress={sheet.actions.handleGoBack} />

const Failed = ({ sheet, ...words }: ViewProps) => (
  <SheetMessage {...words} onPress={sheet.actions.handleContactSupport} />
)

const UiStates = { confirmation: Confirmation, success: Ended, late: Ended, error: Failed }

/** Asks, works and tells how it went, without closing in between. */
export function KeyChangeSheet({ t, ...rest }: KeyChangeSheetProps) {
  const { state, actions } = rest.sheet
  const View = UiStates[state]
  return (
    <KeySheet title={t(`${state}.title`)} onClose={actions.handleGoBack}>
      <View {...rest} description={t(`${state}.description`)} actionLabel={t(`${state}.action-label`)} />
    </KeySheet>
  )
}
