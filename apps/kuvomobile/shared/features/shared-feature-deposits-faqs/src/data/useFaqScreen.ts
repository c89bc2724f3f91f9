import type { FaqFeatureType } from '@kuvo/shared-bff-util-documents'
import { useState } from 'react'
import { type FaqSection, groupMarkdownIntoFaqSections } from './groupMarkdownIntoFaqSections'
import { useGetFeatureFaq } from './useGetFeatureFaq'

const noSection: FaqSection = { title: '', description: '', questions: [] }

/** A feature's page of questions: what is in it, and what is open. */
function useFaqScreen(feature: FaqFeatureType) {
  const { data: page, isLoading, isLoadingError, refetch } = useGetFeatureFaq(feature)
  const parsedFaq = groupMarkdownIntoFaqSections(page?.content ?? '')
  const [activeSectionIndex, setActiveSection] = useState(0)
  const [expandedQuestionIndex, setExpandedQuestion] = useState<number | null>(0)

  const setActiveSectionIndex = (index: number) => {
    setActiveSection(index)
    if (index !== activeSectionIndex) setExpandedQuestion(0)
  }
  return {
    statuses: { isLoading, isError: isLoadingError },
    data: {
      parsedFaq,
      activeSection: parsedFaq.sections[activeSectionIndex] ?? parsedFaq.sections[0] ?? noSection,
      activeSectionIndex,
      expandedQuestionIndex,
    },
    actions: {
      setActiveSectionIndex,
      handleQuestionToggle: (index: number) => setExpandedQuestion((open) => (open === index ? null : index)),
      onRetry() {
        setActiveSectionIndex(0)
        void refetch()
      },
    },
  }
}

export type FaqState = ReturnType<typeof useFaqScreen>

export const FaqsHooks = { useFaqScreen }
