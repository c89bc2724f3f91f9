import { Text } from '@kuvo/ui-kit'
import { useTheme } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function CarouselError() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-components.product-carousel' })
  const theme = useTheme()
  return (
    <View style={{ width: '100%', height: 188, paddingHorizontal: theme.Spacing16 }}>
      <Text.Title variant="subsection" align="center" style={{ marginTop: theme.Spacing16 }}>
        {t('error-state')}
      </Text.Title>
    </View>
  )
}
