import { Button, Icon } from '@kuvo/ui-kit'
import { colors, size, spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface WrapperProps {
  showBack: boolean
  onBack?: () => void
  onClose?: () => void
  children?: ReactNode
}

/** The frame of a step that fills the screen. */
export function FullScreenWrapper({ showBack, onBack, onClose, children }: WrapperProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.full-screen' })
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        {showBack ? (
          <Button.Secondary isSquare aria-label={t('back')} onPress={onBack}>
            <Icon name="left" size={20} color="kuvo" intensity="700" />
          </Button.Secondary>
        ) : (
          <View style={styles.placeholder} />
        )}
        {onClose ? (
          <Button.Secondary isSquare aria-label={t('close')} onPress={onClose}>
            <Icon name="close" size={20} color="kuvo" intensity="700" />
          </Button.Secondary>
        ) : (
          <View style={styles.placeholder} />
        )}
      </View>
      {children}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.system[50], paddingHorizontal: spacing[6], paddingBottom: spacing[6] },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: spacing[3] },
  placeholder: { width: size[48], height: size[48] },
})
