import { TagReplacer } from '@kuvo/ui-components'
import { Text, type TextProps } from '@kuvo/ui-kit'
import { fontWeight } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'

interface IncentiveTextProps extends Omit<TextProps, 'children'> {
  /** In the server's words: b is bold, a links to the terms, small is small. Any other tag leaves only its content. */
  text: string
  termsLink?: string | null
  isSmall?: boolean
}

export function IncentiveText({ text, termsLink, isSmall = false, ...look }: IncentiveTextProps) {
  const Own = isSmall ? Text.Legal : Text.Body
  const { color, intensity } = look
  const inline = { color, intensity }
  const address = termsLink && /^https:\/\//i.test(termsLink) ? termsLink : undefined
  const tags = {
    b: <Own {...inline} style={{ fontWeight: fontWeight.semiBold }} />,
    small: <Text.Legal {...inline} />,
    a: address ? <Own color="interactive" onPress={() => openURLExternally(address)} /> : <Own {...inline} />,
  }
  return (
    <Own {...look}>
      <TagReplacer text={text} tags={tags} />
    </Own>
  )
}
