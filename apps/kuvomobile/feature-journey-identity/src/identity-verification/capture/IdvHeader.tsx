/*
 * Puts a round close button at the right above the camera. Pressing it does not leave at once: it
 * opens the exit survey, and only a confirmation there leads out.
 */
import type { PhotoType } from '@kuvo/shared-bff-util-documents'
import { Header } from '@kuvo/ui-components-mobile'
import { Icon, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useAbandoningSurvey } from '../abandoning/useAbandoningSurvey'

/** The way out of a photo. */
export function IdvHeader({ currentStep }: { currentStep: PhotoType }) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv-authentication-photo' })
  const styles = useStyles()
  // The photo type doubles as the survey's exitStep, so the events tell at which photo somebody
  // wanted to go.
  const openSurvey = useAbandoningSurvey(currentStep)
  return (
    <Header.RightContent style={styles.right}>
      <Header.NavButton
        accessibilityLabel={t('close')}
        iconLeft={<Icon name={IconName.Close} size={24} color="interactive" />}
        onPress={openSurvey}
        style={styles.button}
      />
    </Header.RightContent>
  )
}

/**
 * The light disc keeps the icon visible over a dark picture.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  right: { alignSelf: 'flex-end', marginRight: theme.Spacing16 },
  button: { width: 40, height: 40, borderRadius: borderRadius.full, backgroundColor: colors.neutral[50] },
}))
