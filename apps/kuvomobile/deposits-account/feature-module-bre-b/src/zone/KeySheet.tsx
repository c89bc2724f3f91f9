import type PlatformSheet from '@gorhom/bottom-sheet'
import { CloseButton } from '@kuvo/ui-components'
import { BottomSheet, type BottomSheetProps, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactNode, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Back to the screen beneath, once, however often a sheet that is closing says so. */
export function useLeaveSheet() {
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  return () => {
    if (isInSight()) navigation.goBack()
  }
}

interface KeySheetProps extends Pick<BottomSheetProps, 'ref' | 'fullScreen' | 'snapPoints'> {
  title: string
  /** The sheet has closed, in whichever way. */
  onClose: () => void
  children: ReactNode
}

/** The whole screen of a route that lies over another one, as high as it has to be. */
export function KeySheet({ title, onClose, snapPoints, fullScreen = false, ref, children }: KeySheetProps) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.header' })
  const styles = useStyles()
  const ownRef = useRef<PlatformSheet>(null)
  const sheet = ref ?? ownRef
  return (
    <BottomSheet
      ref={sheet}
      dismissible
      showBackdrop
      fullScreen={fullScreen}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      onClose={onClose}
      headerComponent={
        <View style={styles.header}>
          <Text.Title variant="section" style={styles.title}>
            {title}
          </Text.Title>
          <CloseButton accessibilityLabel={t('close')} onPress={() => sheet.current?.close()} />
        </View>
      }
    >
      <View style={[styles.content, snapPoints && styles.fill]}>{children}</View>
    </BottomSheet>
  )
}

interface MessageProps {
  description: string
  actionLabel: string
  onPress: () => void
}

/** What a sheet says, and the one thing to do about it. */
export const SheetMessage = ({ description, actionLabel, onPress }: MessageProps) => (
  <>
    <Text.Body variant="large" intensity="weak">
      {description}
    </Text.Body>
    <Button.Primary isFullWidth onPress={() => onPress()}>
      {actionLabel}
    </Button.Primary>
  </>
)

const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16, marginBottom: theme.Spacing12 },
  title: { flex: 1 },
  content: { gap: theme.Spacing16 },
  fill: { flex: 1 },
}))
