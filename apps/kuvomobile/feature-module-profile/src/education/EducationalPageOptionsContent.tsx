/*
 * Stacks a description, titled paragraphs and a disclaimer. The outer gap parts one option from
 * the next, the smaller inner one keeps a title close to its own text. Without a description or
 * disclaimer, that place stays empty.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Description, Disclaimer, Words } from './parts'

export interface TitleDescription {
  /**
   * Serves as the React key too, so no two options of a list may share a title.
   */
  title: string
  description: string
}

interface EducationalPageOptionsContentProps {
  titleDescriptionList: TitleDescription[]
  /**
   * A string gets the common text style; an element is shown unchanged.
   */
  description?: ReactNode
  disclaimerText?: string
}

export function EducationalPageOptionsContent({
  titleDescriptionList,
  description,
  disclaimerText,
}: EducationalPageOptionsContentProps) {
  const styles = useStyles()
  return (
    <>
      <Description>{description}</Description>
      <View style={styles.options}>
        {titleDescriptionList.map((option) => (
          <View key={option.title} style={styles.option}>
            <Typography theme={KuvoV2Light} variant="TitleMdStrong">
              {option.title}
            </Typography>
            <Words>{option.description}</Words>
          </View>
        ))}
      </View>
      <Disclaimer>{disclaimerText}</Disclaimer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  options: { gap: theme.Spacing16 },
  option: { gap: theme.Spacing4 },
}))
