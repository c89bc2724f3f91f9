/*
 * Draws a chat message row by row. Message splits by role: the customer's own words go into one
 * bubble on the right, and the other side's rows go through renderChatRow, which picks a component
 * by the row's type. The context travels along untouched until the suggestion chips, the only rows
 * that can be pressed. Nothing here holds state, so what is marked or can be pressed follows from
 * the props alone.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { type ChatMessage, type ChatRow, ChatRowType } from './messages'

/** What rows need of their screen. */
export interface RowContext {
  /** Hears which suggestion was chosen; without it none can be. */
  onSuggestion?: (text: string) => void
  /** What was said after this message. */
  chosen?: string
}

/** The other side's words. */
export function PlainTextRowRenderer({ row }: { row: ChatRow }) {
  const styles = useStyles()
  // Narrows the row to the type whose content is a text. It stands after the hook, because React
  // needs the same hooks on each render.
  if (row.type !== ChatRowType.PLAIN_TEXT) return null
  return (
    <View testID="chat-row-plain_text" style={styles.row}>
      <Text.Body>{row.content}</Text.Body>
    </View>
  )
}

/**
 * The keys are the icon names that a callout may bring; each sets both the icon and the colour.
 */
const callouts = {
  info: { icon: IconName.Info, color: 'kuvo' },
  success: { icon: IconName.Success, color: 'green' },
  warning: { icon: IconName.Warning, color: 'yellow' },
  error: { icon: IconName.Error, color: 'red' },
} as const
/**
 * For a callout whose icon name isn't among those above.
 */
const plain = { icon: IconName.Info, color: 'neutral' } as const

export function CalloutRowRenderer({ row }: { row: ChatRow }) {
  const styles = useStyles()
  const { colors } = useTheme().uiKit
  if (row.type !== ChatRowType.CALLOUT) return null
  const { icon: kind, title, subtitle } = row.content
  // Looks at own keys only, so a name such as "toString" doesn't find something inherited. A
  // callout sent without an icon arrives here as the text "undefined" and gets the plain look.
  const { icon, color } = Object.hasOwn(callouts, kind) ? callouts[kind as keyof typeof callouts] : plain
  return (
    <View testID="chat-row-callout" style={[styles.callout, { backgroundColor: colors[color][50] }]}>
      <Icon name={icon} size={20} color={color} intensity="500" />
      <View style={styles.words}>
        <Text.Title variant="body">{title}</Text.Title>
        {subtitle ? <Text.Body>{subtitle}</Text.Body> : null}
      </View>
    </View>
  )
}

/** Ready answers; the one that was given stays marked. */
function SuggestionChipsRowRenderer({ row, context }: { row: ChatRow; context: RowContext }) {
  const styles = useStyles()
  // Only here is the content a list of texts, which the map below relies on.
  if (row.type !== ChatRowType.SUGGESTION_CHIPS) return null
  // A chip is marked when its text equals chosen exactly. While chosen is undefined no chip is
  // marked, and without onSuggestion the chips are still drawn but disabled.
  const { onSuggestion, chosen } = context
  return (
    <View testID="chat-row-suggestion_chips" style={styles.chips}>
      {row.content.map((text) => (
        <Touchable
          key={text}
          disabled={!onSuggestion}
          aria-selected={text === chosen}
          onPress={() => onSuggestion?.(text)}
          style={[styles.chip, text === chosen && styles.selected]}
        >
          <Text.Body>{text}</Text.Body>
        </Touchable>
      ))}
    </View>
  )
}

/** One row of the other side's, by its type; nothing for one that nobody knows. */
export function renderChatRow(row: ChatRow, key: string, context: RowContext) {
  // The key is set here on the element itself, since the caller puts the results straight into a
  // list.
  switch (row.type) {
    case ChatRowType.PLAIN_TEXT:
      return <PlainTextRowRenderer key={key} row={row} />
    case ChatRowType.CALLOUT:
      return <CalloutRowRenderer key={key} row={row} />
    case ChatRowType.SUGGESTION_CHIPS:
      return <SuggestionChipsRowRenderer key={key} row={row} context={context} />
    // parseRow already drops rows of other types, so this matters for rows that were built in
    // another way.
    default:
      return null
  }
}

/**
 * The index is the message's place in the conversation and serves only to build the keys of its
 * rows.
 */
export function Message({ message, index, context }: { message: ChatMessage; index: number; context: RowContext }) {
  const styles = useStyles()
  // Of the customer's own rows only plain texts are drawn; the bubble itself appears even if there
  // are none.
  if (message.role === 'user') {
    return (
      <View style={styles.own}>
        {message.rows.map((row, place) =>
          row.type === ChatRowType.PLAIN_TEXT ? (
            <Text.Body key={`${row.type}-${place}`} color="contrast">
              {row.content}
            </Text.Body>
          ) : null,
        )}
      </View>
    )
  }
  // The first row of the message at index 2 gets the key "2-0". Places serve as keys because rows
  // carry no id.
  return (
    <View style={styles.theirs}>
      {message.rows.map((row, place) => renderChatRow(row, `${index}-${place}`, context))}
    </View>
  )
}

/**
 * The small bottom corner points to the speaker's side: right for own, left for the others. A
 * callout stretches across the full width, although its parent aligns rows to the start, and its
 * words take the room left beside the icon, so long texts wrap there.
 */
const useStyles = makeStyles((theme) => ({
  own: {
    alignSelf: 'flex-end',
    maxWidth: '85%',
    paddingVertical: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    borderRadius: 16,
    borderBottomRightRadius: 4,
    backgroundColor: theme.uiKit.colors.kuvo[700],
  },
  theirs: { alignItems: 'flex-start', gap: theme.Spacing8 },
  row: {
    maxWidth: '85%',
    paddingVertical: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    borderRadius: 16,
    borderBottomLeftRadius: 4,
    backgroundColor: theme.uiKit.colors.neutral[100],
  },
  callout: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderRadius: 16,
  },
  words: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
  chip: {
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderWidth: 1,
    borderRadius: theme.uiKit.borderRadius.full,
    borderColor: theme.uiKit.colors.neutral[200],
    backgroundColor: theme.uiKit.colors.neutral[100],
  },
  selected: { borderColor: theme.uiKit.colors.kuvo[700], backgroundColor: theme.uiKit.colors.kuvo[50] },
}))
