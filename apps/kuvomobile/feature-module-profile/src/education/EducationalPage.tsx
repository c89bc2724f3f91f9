/*
 * Puts `EducationalLayout` around one kind of body. A non-empty icon list wins, then a non-empty
 * option list; with neither, the body is empty. The remaining props go on to the layout unchanged.
 */
import type { ReactNode } from 'react'
import { EducationalLayout, type EducationalLayoutProps } from './EducationalLayout'
import { EducationalPageListContent, type IconText } from './EducationalPageListContent'
import { EducationalPageOptionsContent, type TitleDescription } from './EducationalPageOptionsContent'

/**
 * `children` is left out because the page makes them itself from the lists.
 */
export interface EducationalPageProps extends Omit<EducationalLayoutProps, 'children'> {
  /**
   * Shown, like `disclaimerText`, only along with one of the lists; if both are empty, neither
   * text appears.
   */
  description?: ReactNode
  /** Goes before the options: a page shows one of the two. */
  iconTextList?: IconText[]
  titleDescriptionList?: TitleDescription[]
  disclaimerText?: string
}

/** One topic in a few words, over the profile. */
export function EducationalPage({
  description,
  iconTextList = [],
  titleDescriptionList = [],
  disclaimerText,
  ...layout
}: EducationalPageProps) {
  return (
    <EducationalLayout {...layout}>
      {iconTextList.length > 0 ? (
        <EducationalPageListContent
          iconTextList={iconTextList}
          description={description}
          disclaimerText={disclaimerText}
        />
      ) : titleDescriptionList.length > 0 ? (
        <EducationalPageOptionsContent
          titleDescriptionList={titleDescriptionList}
          description={description}
          disclaimerText={disclaimerText}
        />
      ) : null}
    </EducationalLayout>
  )
}
