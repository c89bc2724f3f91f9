/*
 * Puts the expanded banner on the seasonal ground, with a picture of hills in the corner. The
 * preapproval button leads to signing up and the link to logging in.
 */
import { useEnter } from '@kuvo/shared-state'
import { SceneHills } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { ExpandedContent } from './ExpandedContent'
import { SeasonGround } from './SeasonGround'

/** What an account is good for, and the ways to one. */
export function GetStartedCard() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'getStarted' })
  const { logIn, signUp } = useEnter()
  return (
    <SeasonGround>
      <SceneHills width={164} style={styles.scene} />
      <ExpandedContent
        title={t('title')}
        preapprovalButton={t('preapproval')}
        loginButton={t('login')}
        onClickGetPreapproval={signUp}
        onClickLogin={logIn}
      />
    </SeasonGround>
  )
}

/**
 * Takes no room in the layout and lets touches through. It is rendered before the content, so
 * words that reach this corner stand over the picture.
 */
const styles = StyleSheet.create({ scene: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' } })
