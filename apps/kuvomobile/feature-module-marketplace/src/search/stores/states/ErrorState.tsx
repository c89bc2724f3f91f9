/*
 * Tells that the store search failed and lets the user try again through the refetch handed in.
 */
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import type { ScrollViewProps } from 'react-native'
import { Frame, Message } from '../../results/Message'

interface ErrorStateProps extends ScrollViewProps {
  /**
   * Whatever it returns is dropped, a promise too, so its owner has to handle a second failure.
   */
  refetch: () => unknown
}

/**
 * The rest is spread after role, so a caller may replace it.
 */
export function ErrorState({ refetch, ...rest }: ErrorStateProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores.error' })
  return (
    <Frame role="alert" {...rest}>
      <Message icon="warning" isDanger title={t('title')} description={t('description')} />
      <Button.Primary isFullWidth onPress={() => void refetch()}>
        {t('cta')}
      </Button.Primary>
      <NavbarBottomPadding />
    </Frame>
  )
}
