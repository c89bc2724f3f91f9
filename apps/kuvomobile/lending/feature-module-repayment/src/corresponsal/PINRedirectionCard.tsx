import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { SavedPIN } from '../data/savedPIN'
import { exactly } from '../exactly'
import { LendingPictures } from '../pictures'

export function PINRedirectionCard({ amount, expirationDate }: Pick<SavedPIN, 'amount' | 'expirationDate'>) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.corresponsal-PIN-saved' })
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Avatar.Image source={LendingPictures.CorresponsalMiniLogoImage} color="neutral" size="md" />
      <View style={styles.texts}>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('expiration-date-label', { expirationDate: getFormattedDate(expirationDate, DateFormats.SHORT_DATE) })}
        </Typography>
        <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
          {exactly(amount)}
        </Typography>
      </View>
      <Icon name="right" size="sm" color="ColorIconBaseDefault" />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  texts: { flex: 1 },
}))
