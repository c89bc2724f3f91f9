import { Banner, Button, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useWords } from '../useWords'
import type { useDocumentSending } from './useDocumentSending'

interface SendFooterProps extends Omit<ReturnType<typeof useDocumentSending>, 'send'> {
  label: string
  /** Something is still to be chosen. */
  disabled?: boolean
  handleSendDocument: () => void
  children?: ReactNode
}

/** The foot of every document: what to know, and the button that sends it. */
export function SendFooter({
  label,
  disabled,
  handleSendDocument,
  isSendingDocument,
  hasAddress,
  handleAddAddress,
  failure,
  children,
}: SendFooterProps) {
  const words = useWords('documents-components').footer
  return (
    <View style={useStyles().footer}>
      {children}
      {failure && <Banner role="alert" type="danger" avatarIcon={IconName.Warning} description={failure} />}
      {hasAddress ? (
        <Button.Primary isFullWidth disabled={disabled} isLoading={isSendingDocument} onPress={handleSendDocument}>
          {label}
        </Button.Primary>
      ) : (
        <>
          <Banner type="warning" avatarIcon={IconName.EnvelopeSimple} description={words['no-address']} />
          <Button.Primary isFullWidth onPress={handleAddAddress}>
            {words['add-address']}
          </Button.Primary>
        </>
      )}
    </View>
  )
}

const useStyles = makeStyles(({ spacing }) => ({ footer: { gap: spacing[16] } }))
