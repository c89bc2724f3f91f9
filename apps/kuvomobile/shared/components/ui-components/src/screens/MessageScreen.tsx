import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentType, ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { AuthLayoutStyles } from './AuthLayoutStyles'
import { BottomPanel } from './BottomPanel'
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader'

interface MessageScreenProps extends ScreenHeaderProps {
  /** The drawing that says it at a glance; without one it is the cloud, for something that stands in the way. */
  Scene?: ComponentType<{ width: number }>
  title: string
  description: ReactNode
  /** More to know, under the description. */
  children?: ReactNode
  /** Something to look at before going on: it lies on a panel, together with the actions. */
  details?: ReactNode
  /** What to do next, the best first. */
  actions: ReactNode
  /** Heard as one heading in place of title and description. */
  headingLabel?: string
  headingTestID?: string
}

const SHORT = 640

/** A page that says one thing, good or bad, and offers the next step. */
export function MessageScreen({
  Scene,
  title,
  description,
  children,
  details,
  actions,
  headingLabel,
  headingTestID,
  ...header
}: MessageScreenProps) {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const Frame = details ? AuthLayoutStyles.ContainerNoPaddingBottom : AuthLayoutStyles.Container
  const asHeading = headingLabel
    ? ({ accessible: true, role: 'heading', accessibilityLabel: headingLabel } as const)
    : undefined
  return (
    <Frame>
      {!header.handleGoBack && <NoWayBack onLeave={header.handleOnClose} />}
      <AuthLayoutStyles.SafeArea />
      <ScreenHeader {...header} />
      <AuthLayoutStyles.ErrorMain>
        {/* Above a panel on a small phone the words need the room. */}
        {!(details && height < SHORT) && <AuthLayoutStyles.ErrorImage Scene={Scene} />}
        <View {...asHeading} testID={headingTestID} style={styles.message}>
          <AuthLayoutStyles.ErrorTitle role={asHeading ? undefined : 'heading'}>{title}</AuthLayoutStyles.ErrorTitle>
          <AuthLayoutStyles.ErrorDescription>{description}</AuthLayoutStyles.ErrorDescription>
        </View>
        {children}
      </AuthLayoutStyles.ErrorMain>
      {details ? (
        <BottomPanel>
          {details}
          {actions}
        </BottomPanel>
      ) : (
        <AuthLayoutStyles.ErrorActions>{actions}</AuthLayoutStyles.ErrorActions>
      )}
    </Frame>
  )
}

/** What lies behind the page is over: the phone’s back button does what the header’s button does, or nothing. */
function NoWayBack({ onLeave }: { onLeave?: () => void }) {
  useBackHandlerRemover(() => {
    onLeave?.()
    return true
  })
  return null
}

const useStyles = makeStyles((theme) => ({
  message: { gap: theme.Spacing8, alignItems: 'center' },
}))
