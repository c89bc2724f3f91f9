import { useLeaveInShop } from '@kuvo/shared-hooks'
import { Button, Icon } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'

export function SquareBackButton() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const styles = useStyles()
  return (
    <Button.Secondary
      isSquare
      size="sm"
      aria-label={t('back')}
      onPress={useLeaveInShop()}
      iconLeft={<Icon name="left" size={20} />}
      style={styles.button}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  button: {
    alignSelf: 'flex-start',
    width: theme.Size40,
    height: theme.Size40,
    paddingHorizontal: 0,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
