/*
 * Stacks a description, rows of an icon and a text, and a disclaimer. Description and disclaimer
 * are passed on even when undefined, as those parts then draw nothing.
 */
import { Icon, type IconProps } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { Fragment, type ReactNode } from 'react'
import { View } from 'react-native'
import { Description, Disclaimer, Line, Words } from './parts'

export interface IconText {
  icon: IconProps['name']
  /**
   * Also the React key of its row, so the texts of one list must differ.
   */
  text: string
}

interface EducationalPageListContentProps {
  iconTextList: IconText[]
  description?: ReactNode
  disclaimerText?: string
}

export function EducationalPageListContent({
  iconTextList,
  description,
  disclaimerText,
}: EducationalPageListContentProps) {
  const styles = useStyles()
  // The line goes before each row except the first: three rows get two lines, a single row gets
  // none.
  return (
    <>
      <Description>{description}</Description>
      <View style={styles.list}>
        {iconTextList.map(({ icon, text }, index) => (
          <Fragment key={text}>
            {index > 0 && <Line />}
            <View style={styles.row}>
              <Icon name={icon} size="sm" color="ColorIconBaseStrong" />
              <Words style={styles.text}>{text}</Words>
            </View>
          </Fragment>
        ))}
      </View>
      <Disclaimer>{disclaimerText}</Disclaimer>
    </>
  )
}

/**
 * `text` takes the width the icon leaves, so a long text wraps inside the row.
 */
const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  text: { flex: 1 },
}))
