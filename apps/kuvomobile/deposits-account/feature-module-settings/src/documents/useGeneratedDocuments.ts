import { type DepositsDocumentType, GeneratedDocumentStatus } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { Hooks } from '../hooks/Hooks'
import { useWords } from '../useWords'
import { useDocumentSending } from './useDocumentSending'

/** The account's finished documents of one kind, and which of them is chosen: the latest, until somebody wants another. */
export function useGeneratedDocuments(documentType: DepositsDocumentType) {
  const { accountId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const { months } = useWords('documents-components')
  const { data, isPending, isLoadingError, refetch } = Hooks.useGetGeneratedDepositsDocuments({
    accountId,
    documentType,
  })
  const email = Hooks.useSendDepositsDocumentByEmail()
  const { send, ...sending } = useDocumentSending(email)
  const [choice, setChoice] = useState<{ year: number; documentId?: string }>()
  function choose(another: typeof choice) {
    // What failed was another document.
    if (email.isError) email.reset()
    setChoice(another)
  }

  const years = (data?.documentsByYear ?? [])
    .map(({ year, documents }) => ({
      year,
      documents: documents
        .filter(({ status }) => status === GeneratedDocumentStatus.Generated)
        .sort((one, other) => (other.month ?? 0) - (one.month ?? 0)),
    }))
    .filter(({ documents }) => documents.length > 0)
    .sort((one, other) => other.year - one.year)
  const latest = years[0] && { year: years[0].year, documentId: years[0].documents[0]?.id }
  const { year: selectedYear, documentId } = choice ?? latest ?? {}
  const documents = years.find(({ year }) => year === selectedYear)?.documents ?? []
  const availableMonths = documents.map(({ id, month }) => ({ label: months[(month ?? 0) - 1] ?? '', value: id }))

  return {
    ...sending,
    statuses: { isLoading: isPending, isPending, isError: isLoadingError, isEmpty: years.length === 0 },
    availableYears: years.map(({ year }) => year),
    selectedYear,
    /** Another year's month would be another document: it has to be chosen anew. What has no month is chosen by its year. */
    handleSelectYear: (year: number) => {
      const [only] = years.find((known) => known.year === year)?.documents ?? []
      choose({ year, documentId: only?.month ? undefined : only?.id })
    },
    availableMonths,
    selectedMonth: availableMonths.find(({ value }) => value === documentId),
    handleSelectMonth: (value: string | null) => {
      if (selectedYear && value) choose({ year: selectedYear, documentId: value })
    },
    isChosen: documentId !== undefined,
    handleSendDocument: () => {
      if (documentId) send({ input: { accountId, documentId } })
    },
    handleRetry: () => void refetch(),
    handleGoBack: () => navigation.goBack(),
  }
}
