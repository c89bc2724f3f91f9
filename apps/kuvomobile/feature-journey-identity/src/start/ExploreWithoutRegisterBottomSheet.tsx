import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { View } from 'react-native'
import { TermsAndConditionsCfV2, TermsAndConditionsSasV2 } from '../legal/TermsAndConditions'
import { useScreenContext } from './ScreenContext'

interface ExploreWithoutRegisterBottomSheetProps {
  ref?: RefObject<BottomSheetModal | null>
  onExplore: () => void
  onDismiss?: () => void
}

export function ExploreWithoutRegisterBottomSheet({
  ref,
  onExplore,
  onDismiss,
}: ExploreWithoutRegisterBottomSheetProps) {
  const { identityTranslator: t, isConsentScreenRelease } = useScreenContext()
  const styles = useStyles()
  return (
    <BottomSheetModalComponent
      ref={ref}
      onDismiss={onDismiss}
      enableDynamicSizing
      snapPoints={[]}
      dismissible
      hideHeader
      showBackdrop
    >
      <View style={styles.body}>
        <View style={styles.words}>
          <Text.Title variant="screen" role="heading">
            {t('account-creation.actions.explore-without-register')}
          </Text.Title>
          {isConsentScreenRelease ? <TermsAndConditionsCfV2 /> : <TermsAndConditionsSasV2 />}
        </View>
        <View style={styles.buttons}>
          <Button.Secondary style={styles.button} onPress={() => ref?.current?.dismiss()}>
            {t('account-creation.actions.close')}
          </Button.Secondary>
          <Button.Primary style={styles.button} onPress={onExplore}>
            {t('account-creation.actions.explore')}
          </Button.Primary>
        </View>
      </View>
    </BottomSheetModalComponent>
  )
}
ExploreWithoutRegisterBottomSheet.displayName = 'ExploreWithoutRegisterBottomSheet'

const useStyles = makeStyles((theme) => ({
  body: { gap: theme.Spacing24, paddingTop: theme.Spacing8 },
  words: { gap: theme.Spacing8 },
  buttons: { flexDirection: 'row', gap: theme.Spacing12 },
  button: { flex: 1 },
}))
