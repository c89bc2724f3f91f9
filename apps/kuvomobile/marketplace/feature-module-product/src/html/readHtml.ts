import { Parser } from 'htmlparser2'

export interface Run {
  text: string
  isBold?: boolean
  isItalic?: boolean
  isUnderlined?: boolean
  isStruck?: boolean
  /** A secure web page. */
  link?: string
}

export interface Block {
  kind: 'text' | 'heading' | 'item'
  /** What stands before an item: "•", "2." */
  marker?: string
  runs: Run[]
}

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6']
const blocks = [
  ...headings,
  'p',
  'div',
  'section',
  'article',
  'ul',
  'ol',
  'li',
  'blockquote',
  'table',
  'tr',
  'pre',
  'hr',
]
const looks: Record<string, Omit<Run, 'text'>> = {
  b: { isBold: true },
  strong: { isBold: true },
  th: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  s: { isStruck: true },
  del: { isStruck: true },
}
/** Their content is no text for people. */
const silent = ['script', 'style', 'iframe', 'object', 'embed', 'noscript', 'template', 'svg', 'math', 'head', 'title']
silent.push('textarea', 'select', 'audio', 'video', 'noembed', 'noframes', 'xmp', 'plaintext')

function secureAddress(href?: string) {
  try {
    const address = new URL(href?.trim() ?? '', 'https://kuvo.invalid')
    if (address.protocol === 'http:') address.protocol = 'https:'
    return address.protocol === 'https:' && address.host !== 'kuvo.invalid' ? address.href : undefined
  } catch {
    return undefined
  }
}

/** What sellers write, as text to draw ourselves: a tag that isn't known here leaves its words and nothing else. */
export function readHtml(html: string): Block[] {
  const read: Block[] = []
  let block: Block = { kind: 'text', runs: [] }
  const open: { name: string; look: Omit<Run, 'text'> }[] = []
  const lists: { count: number; isOrdered: boolean }[] = []
  let silence = 0

  function finish(next: Omit<Block, 'runs'> = { kind: 'text' }) {
    const last = block.runs.at(-1)
    if (last) last.text = last.text.trimEnd()
    if (block.runs.some(({ text }) => text)) read.push(block)
    block = { ...next, runs: [] }
  }

  function write(text: string) {
    const before = block.runs.at(-1)?.text ?? ' '
    const own = /\s$/.test(before) ? text.trimStart() : text
    if (own) block.runs.push({ ...Object.assign({}, ...open.map(({ look }) => look)), text: own })
  }

  const parser = new Parser({
    onopentag(name, { href }) {
      if (silent.includes(name)) silence++
      if (silence) return
      if (name === 'br') return finish({ kind: block.kind === 'heading' ? 'heading' : 'text' })
      if (name === 'ul' || name === 'ol') lists.push({ count: 0, isOrdered: name === 'ol' })
      const list = lists.at(-1)
      if (name === 'li') {
        if (list) list.count++
        finish({ kind: 'item', marker: list?.isOrdered ? `${list.count}.` : '•' })
      } else if (headings.includes(name)) finish({ kind: 'heading' })
      // Editors wrap the words of an item in a paragraph.
      else if (blocks.includes(name) && !(block.kind === 'item' && block.runs.length === 0)) finish()
      if (name === 'td' || name === 'th') write(' ')
      open.push({ name, look: name === 'a' ? { link: secureAddress(href) } : (looks[name] ?? {}) })
    },
    ontext(text) {
      if (!silence) write(text.replace(/\s+/g, ' '))
    },
    onclosetag(name) {
      if (silent.includes(name)) silence = Math.max(0, silence - 1)
      if (silence || name === 'br') return
      const index = open.findLastIndex((each) => each.name === name)
      if (index >= 0) open.splice(index, 1)
      if (name === 'ul' || name === 'ol') lists.pop()
      if (blocks.includes(name)) finish()
    },
  })
  parser.end(html)
  finish()
  return read
}
