import { BaseText } from '@kuvo/ui-primitives'
import { fontFamily, fontWeight, KuvoV2Light } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { StyleSheet, View } from 'react-native'
import { type Run, readHtml } from './readHtml'

/** A seller's HTML in the page's own type. */
export const SellersHtml = ({ html }: { html: string }) => (
  <View style={styles.blocks}>
    {readHtml(html).map(({ kind, marker, runs }, index) => (
      <View key={index} style={styles.line}>
        {marker && <BaseText style={renderHtmlStyles.baseStyles}>{marker}</BaseText>}
        <BaseText
          role={kind === 'heading' ? 'heading' : undefined}
          style={[renderHtmlStyles.baseStyles, styles.text, kind === 'heading' && styles.bold]}
        >
          {runs.map((run, place) => (
            <Words key={place} run={run} />
          ))}
        </BaseText>
      </View>
    ))}
  </View>
)

function Words({ run: { text, link, isBold, isItalic, isUnderlined, isStruck } }: { run: Run }) {
  const look = [isBold && styles.bold, isItalic && styles.italic, isUnderlined && styles.underlined]
  if (!link) return <BaseText style={[look, isStruck && styles.struck]}>{text}</BaseText>
  return (
    <BaseText role="link" onPress={() => openURLExternally(link)} style={[look, styles.link]}>
      {text}
    </BaseText>
  )
}

const renderHtmlStyles = StyleSheet.create({
  baseStyles: {
    margin: 0,
    padding: 0,
    color: KuvoV2Light.ColorTextBaseDefault,
    fontFamily: fontFamily.outfit,
    fontWeight: fontWeight.medium,
    fontSize: 14,
    lineHeight: 20,
  },
})

const styles = StyleSheet.create({
  blocks: { gap: 4 },
  line: { flexDirection: 'row', gap: 6 },
  text: { flex: 1 },
  bold: { fontWeight: fontWeight.bold },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: KuvoV2Light.ColorTextPrimaryDefault, textDecorationLine: 'underline' },
})
