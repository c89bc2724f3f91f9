import { Button, Image, ModalContext, Typography } from '@kuvo/ui-components-mobile-legacy'
import { useTheme } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Opens the picture that tells which size fits; nothing for a product without one. */
export function useSizeGuide(imageUrl?: string) {
  const { showModal, hideModal } = use(ModalContext)
  const theme = useTheme()
  if (!imageUrl) return undefined
  const content = (
    <View style={{ gap: theme.Spacing24 }}>
      <SizesGuideModalHeader />
      <SizesGuideModalContent imageUrl={imageUrl} />
      <SizesGuideModalFooter onPress={hideModal} />
    </View>
  )
  return () => showModal({ content, closable: true, onCancel: hideModal })
}

export function SizesGuideModalHeader() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.sizes-guide-modal' })
  return <Typography variant="HeadlineLgStrong">{t('title')}</Typography>
}

export function SizesGuideModalContent({ imageUrl }: { imageUrl: string }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.sizes-guide-modal' })
  return (
    <Image
      accessible
      accessibilityLabel={t('title')}
      source={{ uri: imageUrl }}
      contentFit="contain"
      style={{ width: '100%', height: 290 }}
    />
  )
}

export function SizesGuideModalFooter({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.sizes-guide-modal' })
  return (
    <Button isFullWidth onPress={onPress}>
      {t('cta')}
    </Button>
  )
}
