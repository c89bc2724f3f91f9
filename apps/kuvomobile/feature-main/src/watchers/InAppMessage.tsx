import type GorhomSheet from '@gorhom/bottom-sheet'
import type { EngagementMessage } from '@kuvo/data-access-communications'
import { emitDeeplinkEvent } from '@kuvo/shared-util-deeplinks'
import { BottomSheet, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const byContent: string[] = []

interface InAppMessageProps {
  message: EngagementMessage
  onClose: () => void
}

export function InAppMessage({ message: { title, body, url }, onClose }: InAppMessageProps) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'message' })
  const sheet = useRef<GorhomSheet>(null)
  const styles = useStyles()
  const close = () => sheet.current?.close()

  function open(link: string) {
    close()
    emitDeeplinkEvent(link)
  }

  return (
    <BottomSheet
      ref={sheet}
      dismissible
      showBackdrop
      hideHeader
      enableDynamicSizing
      snapPoints={byContent}
      onClose={onClose}
    >
      <View style={styles.content}>
        <Text.Title variant="section">{title}</Text.Title>
        {body ? (
          <Text.Body variant="large" intensity="600">
            {body}
          </Text.Body>
        ) : null}
        <View style={styles.actions}>
          {url ? (
            <>
              <Button.Primary isFullWidth onPress={() => open(url)}>
                {t('open')}
              </Button.Primary>
              <Button.Ghost isFullWidth onPress={close}>
                {t('later')}
              </Button.Ghost>
            </>
          ) : (
            <Button.Primary isFullWidth onPress={close}>
              {t('understood')}
            </Button.Primary>
          )}
        </View>
      </View>
    </BottomSheet>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing8, paddingTop: theme.Spacing8 },
  actions: { gap: theme.Spacing12, marginTop: theme.Spacing16 },
}))
