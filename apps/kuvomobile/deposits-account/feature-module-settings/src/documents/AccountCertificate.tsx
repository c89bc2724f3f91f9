import { OnDemandDepositsDocumentType } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { Checkbox, Input, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { View } from 'react-native'
import { Heading } from '../components/Heading'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { SendFooter } from './SendFooter'
import { useDocumentSending } from './useDocumentSending'

/** Tells a landlord or an embassy that somebody has this account. */
export function AccountCertificate() {
  const styles = useStyles()
  const words = useWords('account-certificate')
  const { accountId } = useDepositsAccount()
  const [recipientName, setRecipientName] = useState('')
  const [isBalanceSelected, setIsBalanceSelected] = useState(false)
  const { send, ...sending } = useDocumentSending(Hooks.useSendOnDemandDepositsDocumentByEmail())
  const { title, placeholder } = words['name-input']

  const handleSendDocument = () =>
    send({
      input: {
        accountId,
        documentType: OnDemandDepositsDocumentType.AccountCertificate,
        // Without a name it is for whom it may concern, as the field says.
        recipientName: recipientName.trim() || placeholder,
        includeBalance: isBalanceSelected,
      },
    })

  return (
    <SettingsLayout>
      <View style={styles.form}>
        <Heading title={words.title} />
        <View style={styles.field}>
          <Text.Title variant="group">{title}</Text.Title>
          <Input
            accessibilityLabel={title}
            placeholder={placeholder}
            value={recipientName}
            onChangeText={setRecipientName}
            autoCapitalize="words"
            returnKeyType="done"
            maxLength={80}
          />
        </View>
        <View style={styles.row}>
          <Text.Body style={styles.text}>{words['balance-checkbox'].title}</Text.Body>
          <Checkbox
            accessibilityLabel={words['balance-checkbox'].title}
            value={isBalanceSelected}
            onValueChange={setIsBalanceSelected}
          />
        </View>
      </View>
      <SendFooter {...sending} label={words.footer['send-statement-button']} handleSendDocument={handleSendDocument} />
    </SettingsLayout>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { flexGrow: 1, gap: spacing[24] },
  field: { gap: spacing[8] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  text: { flex: 1 },
}))
