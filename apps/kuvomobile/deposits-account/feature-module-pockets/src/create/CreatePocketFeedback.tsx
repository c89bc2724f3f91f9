import { settleOpen } from '@kuvo/data-access-graphql'
import { useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { Avatar, type AvatarColor, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, type UiKitColor } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { POCKET_CREATION } from '../data/openPockets'
import type { PocketCreationStatus } from '../data/statuses'
import { Layout } from '../layout/Layout'
import { CreatePocketFeedbackProvider, useCreatePocketFeedbackContext } from './CreatePocketFeedbackContext'

export const SUCCESS_STATUSES: PocketCreationStatus[] = [
  'pocket-creation-process-finished',
  'pocket-transfer-success',
  'pocket-created-successfully',
]

interface Look {
  textKey: 'pocket-created-successfully' | 'pocket-transfer-error' | 'max-pockets-reached' | 'error'
  icon: IconName
  color: UiKitColor
  avatar: AvatarColor
  leadsTo: 'pocket' | 'pockets'
  isCentred?: boolean
  testID?: string
  buttonTestID?: string
}

const state = ({ textKey, icon, color, avatar, leadsTo, isCentred = false, testID, buttonTestID }: Look) =>
  function FeedbackState() {
    const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.create-pocket-feedback' })
    const { navigateToPocket, navigateToPockets } = useCreatePocketFeedbackContext()
    const styles = useStyles()
    return (
      <Layout.Wrapper testID={testID}>
        <Layout.Content>
          <View style={[styles.content, isCentred && styles.centred]}>
            <Avatar.Icon
              size="md"
              color={avatar}
              icon={<Icon name={icon} color={color} intensity="600" />}
              style={styles.avatar}
            />
            <Text.Title variant="screen" role="heading" align={isCentred ? 'center' : undefined}>
              {t(`${textKey}.title`)}
            </Text.Title>
            <Text.Body variant="large" align={isCentred ? 'center' : undefined}>
              {t(`${textKey}.description`)}
            </Text.Body>
          </View>
        </Layout.Content>
        <Layout.Footer>
          <Button.Primary
            isFullWidth
            testID={buttonTestID}
            onPress={leadsTo === 'pocket' ? navigateToPocket : navigateToPockets}
          >
            {t(`${textKey}.submit-label`)}
          </Button.Primary>
        </Layout.Footer>
      </Layout.Wrapper>
    )
  }

export const UiStates = {
  Error: state({ textKey: 'error', icon: IconName.Error, color: 'red', avatar: 'danger', leadsTo: 'pockets' }),
  MaxPocketsReached: state({
    textKey: 'max-pockets-reached',
    icon: IconName.Error,
    color: 'red',
    avatar: 'danger',
    leadsTo: 'pockets',
  }),
  Success: state({
    textKey: 'pocket-created-successfully',
    icon: IconName.Success,
    color: 'green',
    avatar: 'success',
    leadsTo: 'pocket',
    isCentred: true,
    testID: 'pocket-creation-success-screen',
    buttonTestID: 'view-pocket-button',
  }),
  TransferFailed: state({
    textKey: 'pocket-transfer-error',
    icon: IconName.Info,
    color: 'yellow',
    avatar: 'warning',
    leadsTo: 'pocket',
  }),
}

function stateOf(status?: PocketCreationStatus) {
  if (status && SUCCESS_STATUSES.includes(status)) return UiStates.Success
  if (status === 'pocket-transfer-error') return UiStates.TransferFailed
  return status === 'max-pockets-reached' ? UiStates.MaxPocketsReached : UiStates.Error
}

function CreatePocketFeedbackContent() {
  const { pocketId, status } = useCreatePocketFeedbackContext()
  const refresh = useRefreshSavings()
  const conclude = useEffectEvent(() => {
    // Its person knows now.
    if (pocketId) void settleOpen(POCKET_CREATION, pocketId)
    refresh()
  })
  useEffect(() => conclude(), [])
  const State = stateOf(status)
  return <State />
}

/** How it went. */
export const CreatePocketFeedback = () => (
  <CreatePocketFeedbackProvider>
    <CreatePocketFeedbackContent />
  </CreatePocketFeedbackProvider>
)

const useStyles = makeStyles((theme) => ({
  content: { flexGrow: 1, gap: theme.Spacing16, paddingTop: theme.Spacing24 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  avatar: { marginBottom: theme.Spacing16 },
}))
