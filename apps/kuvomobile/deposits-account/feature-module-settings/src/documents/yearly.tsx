import { DepositsDocumentType } from '@kuvo/shared-bff-util-documents'
import { useWords } from '../useWords'
import { GeneratedDocumentPage } from './GeneratedDocumentPage'
import { useGeneratedDocuments } from './useGeneratedDocuments'

export const TaxCertificate = () => (
  <GeneratedDocumentPage
    words={useWords('tax-certificate')}
    documents={useGeneratedDocuments(DepositsDocumentType.TaxCertificate)}
  />
)

export const AnnualCostReport = () => (
  <GeneratedDocumentPage
    words={useWords('annual-cost-report')}
    documents={useGeneratedDocuments(DepositsDocumentType.AnnualCostReport)}
  />
)
