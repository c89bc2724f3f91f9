import { LoadFailed } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentType, ReactNode } from 'react'
import { ScrollView } from 'react-native'
import type { CommunicationPreferences, NotificationItem } from './useCommunicationPreferences'

interface ChoicesProps extends CommunicationPreferences {
  Item: ComponentType<NotificationItem>
  /** The heading. */
  children: ReactNode
}

/** What is known can be changed, also while something else couldn't be read. */
export function Choices({ notifications, isPending, retry, Item, children }: ChoicesProps) {
  const styles = useStyles()
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {children}
      {isPending ? (
        <>
          <Skeleton rounded={24} style={styles.waiting} />
          <Skeleton rounded={24} style={styles.waiting} />
        </>
      ) : (
        notifications.map((item) => <Item key={item.titleItem} {...item} />)
      )}
      {retry && <LoadFailed onRetry={retry} />}
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingTop: theme.Spacing16, paddingBottom: 38 },
  waiting: { height: 92 },
}))
