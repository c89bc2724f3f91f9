import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { isAllowedWebPage } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import type { ComponentType, ReactNode } from 'react'
import { View } from 'react-native'

interface Content {
  children?: ReactNode
}

const Title = ({ children }: Content) => (
  <View style={useStyles().title}>
    <Text.Title variant="subsection" role="heading">
      {children}
    </Text.Title>
  </View>
)

const Body = ({ children }: Content) => <Text.Body variant="large">{children}</Text.Body>

const Bold = ({ children }: Content) => (
  <Text.Body variant="large" intensity="stronger">
    {children}
  </Text.Body>
)

/** Its text is its address, as people write one. */
function Link({ children }: Content) {
  const text = [children].flat().filter(Boolean).join('').trim()
  const address = /^[a-z]+:/i.test(text) ? text : `https://${text}`
  return (
    <Text.Interactive
      color="interactive"
      role="link"
      onPress={() => isAllowedWebPage(address, 'any') && void openURLExternally(address)}
    >
      {children}
    </Text.Interactive>
  )
}

const List = ({ children }: Content) => <View style={useStyles().list}>{children}</View>

function Item({ children }: Content) {
  const styles = useStyles()
  return (
    <View style={styles.item}>
      <Text.Body variant="large">•</Text.Body>
      <Text.Body variant="large" style={styles.words}>
        {children}
      </Text.Body>
    </View>
  )
}

const variants: Record<string, ComponentType<Content>> = {
  TITLE: Title,
  BODY: Body,
  LINK: Link,
  BOLD: Bold,
  UL: List,
  LI: Item,
  P: Body,
}

/** One element of a text that the server has written. A kind that this app doesn't know is left out. */
export function Tag({ variant, children }: Content & { variant: string }) {
  const Variant = Object.hasOwn(variants, variant) ? variants[variant] : undefined
  return Variant ? <Variant>{children}</Variant> : null
}

export interface TaggedText {
  tag: string
  text?: string | null
  subsection?: readonly TaggedText[] | null
}

/** Whether it shows any words. */
export const isReadable = ({ tag, text, subsection }: TaggedText): boolean =>
  Object.hasOwn(variants, tag) && (Boolean(text?.trim()) || (subsection ?? []).some(isReadable))

/** These stand among words, the others below them. */
const isInline = ({ tag }: TaggedText) => tag === 'BOLD' || tag === 'LINK'

/** An element with all that belongs to it. */
export function TaggedNode({ tag, text, subsection }: TaggedText) {
  const styles = useStyles()
  const parts = (subsection ?? []).map((node, index) => ({ node, key: index }))
  const isWithin = ({ node }: (typeof parts)[number]) => tag === 'UL' || isInline(node)
  const below = parts.filter((part) => !isWithin(part))
  if (!Object.hasOwn(variants, tag)) return null
  return (
    <>
      <Tag variant={tag}>
        {text}
        {parts.filter(isWithin).map(({ node, key }) => [text && ' ', <TaggedNode key={key} {...node} />])}
      </Tag>
      {below.length > 0 && (
        <View style={styles.below}>
          {below.map(({ node, key }) => (
            <TaggedNode key={key} {...node} />
          ))}
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  // Stays at the top while its section is read.
  title: { paddingVertical: theme.Spacing8, backgroundColor: colors.neutral[50] },
  list: { gap: theme.Spacing8 },
  item: { flexDirection: 'row', gap: theme.Spacing8 },
  words: { flex: 1 },
  below: { gap: theme.Spacing8, paddingLeft: theme.Spacing16 },
}))
