import { FAVORITES_ACTIONS, type SharedState } from '@kuvo/shared-state'
import { Popover } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { useIsFocused } from '@react-navigation/native'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch, useSelector } from 'react-redux'

const opening = { delay: 800 }
const width = { width: 280 }

/** Tells once what the hearts in the list are for. */
export function FavoritesPopover({ from }: { from: RefObject<unknown> }) {
  const { t } = useTranslation('feature-module-favorites', { keyPrefix: 'favorites.optimal' })
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const hasBeenShown = useSelector(({ favorites }: SharedState) => favorites.shownFavoritesHints)
  return (
    <Popover.Root
      from={from}
      isVisible={isFocused && !hasBeenShown}
      onRequestClose={() => void dispatch(FAVORITES_ACTIONS.showFavoritesHint(true))}
      placement="top"
      verticalOffset={-12}
      animationConfig={opening}
      popoverStyle={width}
    >
      <Typography variant="BodySmDefault" color="ColorTextInvertDefault">
        {t('hint')}
      </Typography>
    </Popover.Root>
  )
}
