import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { Popover } from '@kuvo/ui-components'
import { useIsFocused } from '@react-navigation/native'
import { type RefObject, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

/** Points once, on each phone, at the place where one invites friends. */
export function ReferralsPopover({ fromRef }: { fromRef: RefObject<unknown> }) {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'referrals-popover' })
  const [isVisible, setVisible] = useState(false)
  // Whoever has gone on already sees it when they come back.
  const isFocused = useIsFocused()

  useEffect(() => {
    async function showOnce() {
      if (await AppStorage.getItem(StorageKeys.REFERRALS_HINT_SHOWN)) return
      setVisible(true)
      await AppStorage.setItem(StorageKeys.REFERRALS_HINT_SHOWN, 'true')
    }
    // A hint is worth no message about a storage that fails.
    showOnce().catch(() => {})
  }, [])

  return (
    <Popover.Root
      from={fromRef}
      isVisible={isVisible && isFocused}
      onRequestClose={() => setVisible(false)}
      animationConfig={{ delay: isVisible ? 800 : 0 }}
      popoverStyle={{ width: 300 }}
    >
      <Popover.Header>
        <Popover.Title>{t('title')}</Popover.Title>
      </Popover.Header>
      <Popover.Body>
        <Popover.Description>{t('subtitle')}</Popover.Description>
      </Popover.Body>
    </Popover.Root>
  )
}
