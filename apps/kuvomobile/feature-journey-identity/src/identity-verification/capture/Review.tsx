/*
 * Shows the photo that was just taken and sends it when the person agrees. The upload's state
 * steers the whole page: it locks both buttons, picks the label and brings up the banner after a
 * failure. Success is passed on through onSent, and taking another goes back to the parent, which
 * owns the file and discards it.
 */
import { IdentityVerificationHooks } from '@kuvo/feature-identity-verification'
import type { PhotoType } from '@kuvo/shared-bff-util-documents'
import { MorningWall } from '@kuvo/ui-icons'
import { Banner, Text } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { StatusBar } from 'expo-status-bar'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { PhotoImageWithActions, PhotoVerificationContainer, SendPhotoButton } from './PhotoReview'

interface ReviewProps {
  /**
   * This same object is what the upload receives, so the file must exist until the sending is
   * over.
   */
  photo: { path: string; photoType: PhotoType }
  onTakeAgain: () => void
  onSent: () => void
}

/** The person looks first, and sends then. */
export function Review({ photo, onTakeAgain, onSent }: ReviewProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv-authentication-photo' })
  const styles = useStyles()
  // Success counts as busy too, or the buttons would wake up before the next screen and allow a
  // second upload. After a failure neither flag is set, so the label becomes 'review.send-again'
  // and both ways are open. The busy check comes first in the label, so a running upload reads
  // 'review.sending'.
  const { mutate, isPending, isSuccess, isError } = IdentityVerificationHooks.useUploadIdentityImage()
  // Once it is sent, the next screen is on its way.
  const isBusy = isPending || isSuccess
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar style="dark" />
      <MorningWall />
      <Text.Title variant="screen" role="heading" align="center">
        {t('review.title')}
      </Text.Title>
      <PhotoVerificationContainer>
        <PhotoImageWithActions photoPath={photo.path} isLoading={isBusy} onPressAction={onTakeAgain} />
        <View aria-live="polite" style={styles.actions}>
          {isError && <Banner type="danger" title={t('review.failed')} />}
          <SendPhotoButton isDisabled={isBusy} onPress={() => mutate(photo, { onSuccess: onSent })}>
            {t(isBusy ? 'review.sending' : isError ? 'review.send-again' : 'review.send')}
          </SendPhotoButton>
        </View>
      </PhotoVerificationContainer>
    </SafeAreaView>
  )
}

/**
 * The automatic top margin pushes the actions to the bottom of the column, whatever height the
 * photo leaves.
 */
const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    gap: theme.Spacing20,
    paddingTop: theme.Spacing24,
    paddingBottom: theme.Spacing24,
    backgroundColor: surface.canvas,
  },
  actions: { alignSelf: 'stretch', gap: theme.Spacing12, marginTop: 'auto', paddingHorizontal: theme.Spacing24 },
}))
