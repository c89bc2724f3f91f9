import { Banner, Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { BigIcon } from '../components/BigIcon'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { ChangeStatusAccountProvider, useChangeStatusAccountContext } from './ChangeStatusAccountContext'

export const ChangeStatusAccount = () => (
  <ChangeStatusAccountProvider>
    <Content />
  </ChangeStatusAccountProvider>
)

function Content() {
  const { isAccountFrozen } = useChangeStatusAccountContext().statuses
  return isAccountFrozen ? <UiStates.Unfreeze /> : <UiStates.Freeze />
}

/** Asks one thing, and has one button for it. */
const pageOf = (state: 'freeze' | 'unfreeze', icon: ComponentProps<typeof BigIcon>) =>
  function StatusPage() {
    const styles = useStyles()
    const { hint, ...words } = useWords('change-status-account')
    const { title, subtitle, actions: labels } = words[state]
    const { actions, failure, statuses } = useChangeStatusAccountContext()
    return (
      <SettingsLayout>
        <View style={styles.question}>
          <BigIcon {...icon} />
          <Text.Display align="center" intensity="strong" role="heading">
            {title}
          </Text.Display>
          <Text.Body variant="large" intensity="weak" align="center">
            {subtitle}
          </Text.Body>
        </View>
        {failure && <Banner role="alert" type="danger" avatarIcon={IconName.Warning} description={failure} />}
        <View style={styles.hint}>
          <Text.Body align="center">{hint}</Text.Body>
        </View>
        <Button.Primary isFullWidth isLoading={statuses.isUpdating} onPress={() => actions.handleUpdateStatus()}>
          {labels.confirm}
        </Button.Primary>
      </SettingsLayout>
    )
  }

const UiStates = {
  Freeze: pageOf('freeze', { name: IconName.Snowflake, color: 'aqua' }),
  Unfreeze: pageOf('unfreeze', { name: IconName.Success, color: 'green' }),
}

const useStyles = makeStyles(({ spacing, uiKit: { borderRadius, colors } }) => ({
  question: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing[16] },
  hint: {
    padding: spacing[16],
    borderWidth: 1,
    borderRadius: borderRadius.lg,
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[100],
  },
}))
