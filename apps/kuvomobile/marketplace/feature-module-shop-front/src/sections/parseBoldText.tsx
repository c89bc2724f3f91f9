import { Text } from '@kuvo/ui-kit'

/** Draws what stands between b tags bold. A tag without its end stays as it is. */
export function parseBoldText(text?: string | null) {
  if (!text) return null
  return (
    <Text.Body>
      {text.split(/(<b>.*?<\/b>)/).map((piece, index) =>
        /^<b>.*<\/b>$/.test(piece) ? (
          <Text.Title key={index} variant="group" intensity="default">
            {piece.replace(/<\/?b>/g, '')}
          </Text.Title>
        ) : (
          piece
        ),
      )}
    </Text.Body>
  )
}
