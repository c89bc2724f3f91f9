import { cloneElement, Fragment, type ReactElement, type ReactNode } from 'react'

type Tags = Record<string, ReactElement<{ children?: ReactNode }>>

interface TagReplacerProps {
  /** “Paga <b>hoy</b>” */
  text: string
  /** The element that draws each tag’s content. */
  tags: Tags
}

/** Stands inside a text element. Tags without an element leave only their content. */
export const TagReplacer = ({ text, tags }: TagReplacerProps) => <>{replaceTags(text, tags)}</>

const span = /<(\w+)>([\s\S]*?)<\/\1>/

function replaceTags(text: string, tags: Tags): ReactNode[] {
  // Splitting by a pattern with two groups gives: text, tag, content, text, tag, content, …, text.
  const pieces = text.split(span)
  return pieces.map((piece, index) => {
    if (index % 3 === 0) return piece
    if (index % 3 === 1) return null
    const tag = pieces[index - 1] ?? ''
    const element = Object.hasOwn(tags, tag) ? tags[tag] : undefined
    const content = replaceTags(piece, tags)
    return element ? cloneElement(element, { key: index }, content) : <Fragment key={index}>{content}</Fragment>
  })
}
