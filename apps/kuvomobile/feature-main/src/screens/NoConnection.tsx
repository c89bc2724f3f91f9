import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useTranslation } from 'react-i18next'
import { ContentIcon, Error as Page } from '../error/Error'

/** Somebody is logged in, but the start couldn't reach the backend. */
export function NoConnection({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'noConnection' })
  useHideSplashScreen()
  return (
    <Page.Root>
      <Page.Content>
        <Page.IconContent>
          <ContentIcon name="wifi-slash" />
        </Page.IconContent>
        <Page.Title>{t('title')}</Page.Title>
        <Page.Description>{t('description')}</Page.Description>
      </Page.Content>
      <Page.Footer>
        <Page.FooterPrimaryBtn onPress={onRetry}>{t('retry')}</Page.FooterPrimaryBtn>
      </Page.Footer>
    </Page.Root>
  )
}
