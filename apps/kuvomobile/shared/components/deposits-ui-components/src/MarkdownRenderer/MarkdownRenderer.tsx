import { uiKitTheme } from '@kuvo/ui-theme'
import { isAllowedWebPage } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import Markdown, { type NativeOptions } from 'markdown-to-jsx/native'

/** The kit's body text, for each kind of element. */
export function getMarkedBodyStyles() {
  const { fontFamily, fontSize, fontWeight, spacing, colors } = uiKitTheme
  const { size, lineHeight, letterSpacing } = fontSize.body
  const letters = {
    fontFamily: fontFamily.outfit,
    fontSize: size,
    lineHeight: Math.round(size * lineHeight),
    color: colors.neutral[900],
  }
  return {
    text: { ...letters, fontWeight: fontSize.body.fontWeight, letterSpacing },
    paragraph: {
      ...letters,
      fontWeight: fontSize.body.fontWeight,
      letterSpacing,
      // One by one, in place of the renderer's own.
      marginTop: spacing[2],
      marginBottom: spacing[2],
    },
    listItem: { ...letters, marginBottom: spacing[6] },
    // Its last item has room below already.
    listOrdered: { marginBottom: 0 },
    listUnordered: { marginBottom: 0 },
    strong: { ...letters, fontWeight: fontWeight.semiBold },
    em: { fontStyle: 'italic' },
    link: { color: colors.kuvo[700], textDecorationLine: 'underline' },
  } satisfies NativeOptions['styles']
}

interface MarkdownRendererProps {
  markdown: string
}

/** A text from the server, as high as it is. Its links open as secure web pages, or not at all. */
export function MarkdownRenderer({ markdown }: MarkdownRendererProps) {
  return (
    <Markdown
      options={{
        styles: getMarkedBodyStyles(),
        disableParsingRawHTML: true,
        // A text of one line is a paragraph too: else it comes in the phone's own letters.
        forceBlock: true,
        onLinkPress(address) {
          if (isAllowedWebPage(address, 'any')) void openURLExternally(address)
        },
      }}
    >
      {markdown}
    </Markdown>
  )
}
