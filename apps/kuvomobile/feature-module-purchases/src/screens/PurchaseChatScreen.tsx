import { BaseCard, KeyboardLayout, LoadFailed, Page } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Input, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { type ComponentRef, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { type PurchaseChatParams, PurchaseChatProvider, usePurchaseChat } from '../chat/PurchaseChatProvider'
import { Message } from '../chat/rows'
import { SuggestionItem } from '../chat/SuggestionItem'
import { PurchaseShipmentCard } from '../components/PurchaseShipmentCard'

/** Somebody asks about a purchase. */
export function PurchaseChatScreen() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchase-chat' })
  const { params } = useKuvoRoute<PurchaseChatParams>()
  return (
    <Page title={t('title')}>
      <PurchaseChatProvider {...params}>
        <ChatContent packageInfo={params?.packageInfo} />
      </PurchaseChatProvider>
    </Page>
  )
}

function ChatContent({ packageInfo }: Pick<PurchaseChatParams, 'packageInfo'>) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchase-chat' })
  const styles = useStyles()
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const { messages, isPending, isLoadingError, refetch, draft, setDraft, send, isSending, hasFailed } =
    usePurchaseChat()
  if (isPending) {
    return (
      <View style={styles.content}>
        <Skeleton style={styles.waitingCard} />
        <Skeleton style={styles.waitingMessage} />
      </View>
    )
  }
  if (isLoadingError) return <LoadFailed title={t('failed')} onRetry={refetch} />

  const suggestions = [t('suggestion-1'), t('suggestion-2'), t('suggestion-3')]
  const hasAsked = messages.some(({ role }) => role === 'user')
  const textOf = (index: number) => {
    const next = messages[index]
    return next?.role === 'user' && next.rows[0]?.type === 'plain_text' ? next.rows[0].content : undefined
  }
  return (
    <KeyboardLayout style={styles.fill}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => hasAsked && scroller.current?.scrollToEnd()}
      >
        {packageInfo && (
          <BaseCard style={styles.shipment}>
            <PurchaseShipmentCard item={packageInfo} />
          </BaseCard>
        )}
        <View aria-live="polite" style={styles.messages}>
          {messages.map((message, index) => {
            const isLast = index === messages.length - 1
            const context = { onSuggestion: isLast && !isSending ? send : undefined, chosen: textOf(index + 1) }
            return <Message key={`${message.role}-${index}`} message={message} index={index} context={context} />
          })}
        </View>
        {!hasAsked && (
          <View>
            {suggestions.map((label, index) => (
              <SuggestionItem key={label} label={label} isLast={index === suggestions.length - 1} onPress={send} />
            ))}
          </View>
        )}
      </ScrollView>
      <View style={styles.footer}>
        {hasFailed && !isSending && (
          <Text.Body role="alert" color="danger" intensity="700">
            {t('not-sent')}
          </Text.Body>
        )}
        <View style={styles.writing}>
          <View style={styles.fill}>
            <Input
              placeholder={t('placeholder')}
              value={draft}
              onChangeText={setDraft}
              returnKeyType="send"
              onSubmitEditing={() => send(draft)}
            />
          </View>
          <Button.Primary
            isSquare
            aria-label={t('send')}
            isLoading={isSending}
            disabled={!draft.trim()}
            onPress={() => send(draft)}
          >
            <Icon name="paper-plane-tilt" color="contrast" />
          </Button.Primary>
        </View>
      </View>
    </KeyboardLayout>
  )
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  content: { gap: theme.Spacing20, padding: theme.Spacing24 },
  shipment: { padding: theme.Spacing16 },
  messages: { gap: theme.Spacing12 },
  footer: { gap: theme.Spacing8, paddingVertical: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  writing: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  waitingCard: { height: 88, borderRadius: 24 },
  waitingMessage: { height: 48, width: '70%' },
}))
