import { Touchable } from '@kuvo/ui-components'
import { Badge } from '@kuvo/ui-components-mobile-legacy'
import { Icon, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'

interface FiltersButtonProps {
  /** How many filters are applied. */
  count: number
  onPress: () => void
}

/** To all filters. */
export function FiltersButton({ count, onPress }: FiltersButtonProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.chips' })
  const styles = useStyles()
  return (
    <Touchable
      aria-label={count > 0 ? t('all-with-count', { count }) : t('all')}
      onPress={onPress}
      style={[styles.button, count > 0 && styles.active]}
    >
      <Icon name={IconName.SlidersHorizontal} size={20} color={count > 0 ? 'interactive' : 'neutral'} />
      {count > 0 && <Badge style={styles.dot}>{count}</Badge>}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.color.background.neutral.strong,
  },
  active: { backgroundColor: theme.color.background.interactive.weaker },
  dot: { position: 'absolute', top: -8, right: -4 },
}))
