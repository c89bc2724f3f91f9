import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { ContentIcon, Error as Page } from '../error/Error'

export function MinimumVersion({ updateUrl }: { updateUrl: string }) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'minimumVersion' })
  return (
    <Page.Root>
      <Page.Content>
        <Page.IconContent>
          <ContentIcon name="download" />
        </Page.IconContent>
        <Page.Title>{t('title')}</Page.Title>
        <Page.Description>{t('description')}</Page.Description>
      </Page.Content>
      <Page.Footer>
        <Page.FooterPrimaryBtn onPress={() => openURLExternally(updateUrl)}>{t('update')}</Page.FooterPrimaryBtn>
      </Page.Footer>
    </Page.Root>
  )
}
