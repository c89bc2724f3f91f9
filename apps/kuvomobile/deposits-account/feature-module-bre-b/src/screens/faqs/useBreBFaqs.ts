import { FaqFeatureType } from '@kuvo/shared-bff-util-documents'
import { FaqsHooks } from '@kuvo/shared-feature-deposits-faqs'

/** The page of questions: what it says first, and the sections that hold questions. Only these are counted. */
export function useBreBFaqs() {
  const page = FaqsHooks.useFaqScreen(FaqFeatureType.BreB)
  const { sections } = page.data.parsedFaq
  return {
    ...page,
    introSection: sections.find(({ questions }) => questions.length === 0),
    sections: sections.filter(({ questions }) => questions.length > 0),
  }
}
