/*
 * Shows a notice while the credit line can't be used, and nothing otherwise. Two readings of the
 * same lending state feed it: `obstacleOf` gives the key for the title and short message,
 * `chooseCupoV2` the entry in `looksV2` that holds the longer text.
 */
import { chooseCupoV2, useAppSelector } from '@kuvo/shared-feature-lending'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoIcon } from '../../credit-line/InfoIcon'
import { looksV2 } from '../../credit-line/looks'
import { isClosed, obstacleOf } from './obstacleOf'

/** Says why a credit line can't be used and what to do about it, in the words of the credits screen. */
export function LineObstacle() {
  // No key prefix here, because the `looksV2` messages are passed as keys from the root of the
  // namespace.
  const { t } = useTranslation('feature-module-lending')
  const lending = useAppSelector((state) => state.lending)
  const styles = useStyles()
  const choice = chooseCupoV2(lending)
  const obstacle = obstacleOf(lending)
  // A missing choice has to be caught here, since `obstacleOf` still returns a key for it.
  if (!choice || choice === 'Available' || choice === 'AvailableV2' || !obstacle) return null
  // Closed is tested first, so a cancelled line gets the lock even when its choice is
  // `CanceledByDelinquency` and its texts are those of `frozen`.
  const icon = isClosed(lending) ? IconName.Lock : choice === 'FrozenByDelinquency' ? IconName.Pause : IconName.Clock
  // With a string pattern `replace` changes only the first match: 'A. B. C.' breaks after 'A.' and
  // nowhere else, and a single sentence stays whole.
  return (
    <View style={styles.card}>
      <View style={styles.icon}>
        <Icon name={icon} size={24} intensity="strong" />
      </View>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text.Title>{t(`mini-cupo.${obstacle}.title`)}</Text.Title>
          <Text.Title variant="group" intensity="600">
            {t(`mini-cupo.${obstacle}.message`)}
          </Text.Title>
        </View>
        {/* The reason, and under it what to do. */}
        <Text.Body>{t(looksV2[choice].message).replace('. ', '.\n')}</Text.Body>
      </View>
      <InfoIcon />
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[100],
  },
  icon: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[50],
  },
  words: { flex: 1, gap: theme.Spacing2 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: theme.Spacing8 },
}))
