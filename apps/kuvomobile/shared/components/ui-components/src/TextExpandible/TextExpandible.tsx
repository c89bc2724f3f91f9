/*
 * Shows a text under an optional title and cuts it when it is longer than a limit. Only a text
 * over the limit gets the button that switches between the cut and the whole text. The text shown
 * is worked out from the props on each render; the one thing kept is whether it is open.
 */
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

interface TextExpandibleProps {
  title?: string
  text: string
  /** Longer texts are cut, and open at a press. */
  maxCharacters?: number
}

/**
 * With the default limit a cut text is 300 characters long, its three dots included.
 */
export function TextExpandible({ title, text, maxCharacters = 297 }: TextExpandibleProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'expandable' })
  // This stays as it is when `text` changes: an opened component shows the next text whole too.
  const [isExpanded, setIsExpanded] = useState(false)
  // A text of exactly `maxCharacters` is shown whole. `length` and `slice` both count UTF-16
  // units, so an emoji can take two or more.
  const isLong = text.length > maxCharacters
  return (
    <View style={styles.column}>
      {title ? (
        <Typography variant="TitleMdStrong" color="ColorTextBaseStrong">
          {title}
        </Typography>
      ) : null}
      <Typography variant="TitleSmDefault" color="ColorTextBaseDefault">
        {isLong && !isExpanded ? `${text.slice(0, maxCharacters)}...` : text}
      </Typography>
      {isLong && (
        <Touchable aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} style={styles.toggle}>
          <TouchArea />
          <Typography variant="TitleXsStrong" color="ColorTextBaseStrong">
            {t(isExpanded ? 'less' : 'more')}
          </Typography>
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size="xs" color="ColorIconBaseStrong" />
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  toggle: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 4, borderRadius: 4 },
})
