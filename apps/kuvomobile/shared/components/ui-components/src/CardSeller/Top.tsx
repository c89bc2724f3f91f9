import { makeStyles, surface } from '@kuvo/ui-theme'
import { Distinction } from './Distinction'

interface TopProps {
  /** “transparent” for a coloured or dark ground. */
  variant?: 'default' | 'transparent'
  onPress?: () => void
}

export function Top({ variant = 'default', onPress }: TopProps) {
  const styles = useStyles()
  return (
    <Distinction
      testID="card-seller-top-container"
      modalTestID="card-seller-top-modal"
      isOnColor={variant === 'transparent'}
      onPress={onPress}
      style={variant === 'transparent' ? styles.row : styles.strip}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing8,
    borderRadius: theme.border.radius.round[8],
    outlineColor: surface.white,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: theme.Spacing16,
    marginHorizontal: theme.Spacing16,
    paddingHorizontal: theme.Spacing16,
    borderWidth: 1,
    borderColor: '#a5ddee',
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.info.weaker,
  },
}))
