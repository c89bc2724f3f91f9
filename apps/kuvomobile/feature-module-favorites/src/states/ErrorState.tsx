import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { useFavoritesAmpliEvents } from '../hooks/useFavoritesAmpliEvents'
import { useStateStyles } from './useStateStyles'

interface ErrorStateProps extends Omit<ViewProps, 'children'> {
  error: unknown
  refetch: () => unknown
}

export function ErrorState({ error, refetch, style, ...rest }: ErrorStateProps) {
  const { t } = useTranslation('feature-module-favorites', { keyPrefix: 'favorites.error' })
  const styles = useStateStyles()
  const { AMPLI_VIEW_ERROR_SCREEN } = useFavoritesAmpliEvents()
  const text = String(error)
  useFocusEffect(useCallback(() => void AMPLI_VIEW_ERROR_SCREEN({ error: text }), [AMPLI_VIEW_ERROR_SCREEN, text]))
  return (
    <>
      <View role="alert" {...rest} style={[styles.page, style]}>
        <View style={styles.words}>
          <Avatar colorScheme="danger" icon="warning" rounded={12} size="md" variant="filled" />
          <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
            {t('title')}
          </Typography>
          <Typography variant="BodySmDefault">{t('description')}</Typography>
        </View>
        <Button.Primary isFullWidth onPress={() => void refetch()}>
          {t('cta')}
        </Button.Primary>
      </View>
      <NavbarBottomPadding />
    </>
  )
}
