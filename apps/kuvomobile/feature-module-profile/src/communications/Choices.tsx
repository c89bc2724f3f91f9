/*
 * Lays out a page of message choices: the heading, then placeholders or the rows, then a notice
 * with a retry button if something couldn't be read. The state comes from a preferences hook and
 * the look of a row from the `Item` passed in, so both profiles share this layout. Rows are keyed
 * by their title, so two choices must not have the same one.
 */
import { RetryNotice } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentType, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import type { CommunicationPreferences, NotificationItem } from './useCommunicationPreferences'

interface ChoicesProps extends CommunicationPreferences {
  /**
   * Pass a component defined at module level; one created during a render would be a new type each
   * time and remount every row.
   */
  Item: ComponentType<NotificationItem>
  /** The heading. */
  children: ReactNode
}

/** What is known can be changed, also while something else couldn't be read. */
export function Choices({ notifications, isPending, retry, Item, children }: ChoicesProps) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'notifications' })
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
      {retry && (
        <RetryNotice onRetry={retry}>
          <Text.Body variant="large">{t('not-read')}</Text.Body>
        </RetryNotice>
      )}
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingTop: theme.Spacing16, paddingBottom: 38 },
  waiting: { height: 92 },
}))
