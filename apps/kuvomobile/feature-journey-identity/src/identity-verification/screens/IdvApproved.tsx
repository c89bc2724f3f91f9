import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon, IconName } from '@kuvo/ui-kit'
import { StatusBar } from 'expo-status-bar'
import { useTranslation } from 'react-i18next'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useLeaveVerification } from '../useLeaveVerification'
import { MessageLayout } from './MessageLayout'

/** The server knows who this is. */
export function IdvApproved() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv.approved' })
  const { leave } = useLeaveVerification()
  useBackHandlerRemover(() => {
    leave()
    return true
  })
  return (
    <MessageLayout.Container>
      <StatusBar style="light" />
      <SafeAreaView style={{ flex: 1 }}>
        <MessageLayout.Wrapper>
          <MessageLayout.Main>
            <MessageLayout.IconContainer>
              <Icon name={IconName.Check} color="interactive" />
            </MessageLayout.IconContainer>
            <MessageLayout.CenteredTitle>{t('title')}</MessageLayout.CenteredTitle>
            <Typography variant="BodyLgDefault" color="ColorTextInvertDefault" style={{ textAlign: 'center' }}>
              {t('subtitle')}
            </Typography>
          </MessageLayout.Main>
          <MessageLayout.FooterSection>
            <MessageLayout.ButtonPrimary onPress={leave}>{t('action')}</MessageLayout.ButtonPrimary>
          </MessageLayout.FooterSection>
        </MessageLayout.Wrapper>
      </SafeAreaView>
    </MessageLayout.Container>
  )
}
