/*
 * Lists groups of labeled values under their titles. The wording of a line isn't fixed here: the
 * caller names a translation namespace and key prefix, and each group looks up its line text
 * there. The tag in that text is then replaced by a strong text that holds the value.
 */
import { TagReplacer } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'

export interface SummaryGroup {
  title: string
  /**
   * Labels serve as keys, so they must differ within a group. A group without items shows its
   * title alone.
   */
  items?: readonly { label: string; value: string }[]
}

interface TranslationConfig {
  namespace: string
  /** Its text “items” says how a line reads: “{{label}} <0>{{value}}</0>”. */
  keyPrefix: string
}

interface ConfirmationListProps
  extends Omit<ComponentProps<typeof FlatList<SummaryGroup>>, 'data' | 'renderItem' | 'keyExtractor'> {
  summaryListItems: readonly SummaryGroup[]
  translationConfig: TranslationConfig
}

/** What a movement of money consists of, to read before it is confirmed. */
export function ConfirmationList({ summaryListItems, translationConfig, ...rest }: ConfirmationListProps) {
  const styles = useStyles()
  // Callers may replace the edges and the separator, but not the data, keys or rendering, which
  // come after the spread props. Titles are the keys, so no two groups may share one.
  return (
    <FlatList
      ListHeaderComponent={<View style={styles.edge} />}
      ListFooterComponent={<View style={styles.edge} />}
      ItemSeparatorComponent={() => <View style={styles.gap} />}
      {...rest}
      data={summaryListItems}
      keyExtractor={({ title }) => title}
      renderItem={({ item }) => <Group {...item} {...translationConfig} />}
    />
  )
}

function Group({ title, items = [], namespace, keyPrefix }: SummaryGroup & TranslationConfig) {
  // With the prefix set, the plain key “items” below resolves inside the feature's own texts.
  const { t } = useTranslation(namespace, { keyPrefix })
  const styles = useStyles()
  return (
    <View style={styles.group}>
      <Text.Title variant="subsection" intensity="default">
        {title}
      </Text.Title>
      {items.map(({ label, value }) => (
        <Text.Body key={label} variant="large" intensity="weak">
          <TagReplacer
            text={t('items', { label, value })}
            tags={{ 0: <Text.Body variant="large" intensity="strong" style={styles.value} /> }}
          />
        </Text.Body>
      ))}
    </View>
  )
}

const useStyles = makeStyles(({ spacing, uiKit }) => ({
  edge: { height: spacing[32] },
  gap: { height: spacing[24] },
  group: { gap: spacing[8] },
  value: { fontWeight: uiKit.fontWeight.semiBold },
}))
