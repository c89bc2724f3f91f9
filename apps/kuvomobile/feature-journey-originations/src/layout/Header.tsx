/*
 * Draws the top row of a stage: a back button when a handler for it is given, and an exit button
 * in either case. Both go through one small component that makes an icon-only bar button.
 */
import { Header as Bar } from '@kuvo/ui-components-mobile'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface HeaderProps {
  handleExit: () => void
  handleGoBack?: () => void
}

export function Header({ handleExit, handleGoBack }: HeaderProps) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'header' })
  // The empty View holds the back button's place: with a single child, space-between would put the
  // exit button at the start of the row.
  return (
    <View testID="header-container" style={useStyles().row}>
      {handleGoBack ? (
        <HeaderButton icon="left" name={t('back')} testID="back-button" onPress={handleGoBack} />
      ) : (
        <View />
      )}
      <HeaderButton icon="close" name={t('exit')} testID="exit-button" onPress={handleExit} />
    </View>
  )
}

interface HeaderButtonProps {
  icon: 'left' | 'close'
  name: string
  testID: string
  onPress: () => void
}

/**
 * Only an icon is visible, so name becomes the aria-label for screen readers; testID and onPress
 * pass through in rest.
 */
const HeaderButton = ({ icon, name, ...rest }: HeaderButtonProps) => (
  <Bar.NavButton
    aria-label={name}
    iconLeft={<Icon name={icon} color="interactive" intensity="default" size={24} />}
    style={{ backgroundColor: 'transparent' }}
    {...rest}
  />
)

const useStyles = makeStyles((theme) => ({
  row: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: theme.Spacing8,
  },
}))
