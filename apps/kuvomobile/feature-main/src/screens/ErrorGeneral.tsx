import { useTranslation } from 'react-i18next'
import { ContentIcon, Error as Page } from '../error/Error'

/** After a failure that left nothing to draw. Trying again builds the screens anew. */
export function ErrorGeneral({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'errorGeneral' })
  return (
    <Page.Root>
      <Page.Content>
        <Page.IconContent>
          <ContentIcon name="alert" />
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
