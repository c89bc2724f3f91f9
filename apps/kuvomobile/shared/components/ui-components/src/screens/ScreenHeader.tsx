import { Header as Bar } from '@kuvo/ui-components-mobile'
import { Icon, IconName } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable } from 'react-native'

export interface ScreenHeaderProps {
  /** False leaves the bar empty. */
  showNavigation?: boolean
  handleGoBack?: () => void
  handleOnClose?: () => void
  /** For a page with only one of the other two. */
  handleHelp?: () => void
}

/** The way out stands on the left; beside a way back it goes to the right. */
export function ScreenHeader({ showNavigation = true, handleGoBack, handleOnClose, handleHelp }: ScreenHeaderProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'header' })
  const styles = useStyles()
  const back = <HeaderButton icon={IconName.Left} label={t('back')} onPress={handleGoBack} />
  const close = <HeaderButton icon={IconName.Close} label={t('close')} onPress={handleOnClose} />
  const help = <HeaderButton icon={IconName.Question} label={t('help')} onPress={handleHelp} />
  return (
    <Bar.Root style={styles.bar}>
      <Bar.LeftContent>{showNavigation && (handleGoBack ? back : close)}</Bar.LeftContent>
      <Bar.MainContent />
      <Bar.RightContent>{showNavigation && (handleGoBack && handleOnClose ? close : help)}</Bar.RightContent>
    </Bar.Root>
  )
}

interface HeaderButtonProps {
  icon: IconName
  label: string
  onPress?: () => void
}

function HeaderButton({ icon, label, onPress }: HeaderButtonProps) {
  const styles = useStyles()
  if (!onPress) return null
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
      {({ pressed }) => (
        <>
          <TouchArea />
          <Icon name={icon} intensity={pressed ? 'weak' : 'strong'} />
        </>
      )}
    </Pressable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  bar: { minHeight: 48, paddingVertical: theme.Spacing4 },
  button: { borderRadius: borderRadius.md },
}))
