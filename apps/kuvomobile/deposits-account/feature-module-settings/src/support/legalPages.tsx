import { NavigationHeader } from '@kuvo/ui-components'
import { KUVO_INFORMATION } from '@kuvo/util-contact-channels'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { Components } from '../components/Components'
import { LegalDocumentsLayout } from '../layout/parts'
import { useWords } from '../useWords'

type LegalPage = 'superintendencia' | 'account-rules' | 'personal-data' | 'privacy-policy'

/** A public page, with the title and the way back outside of it. */
const pageOf = (name: LegalPage, uri: string) =>
  function LegalDocument() {
    const navigation = useKuvoNavigation()
    return (
      <LegalDocumentsLayout>
        <NavigationHeader title={useWords(name).title} handleBack={navigation.goBack} />
        <Components.WebView uri={uri} />
      </LegalDocumentsLayout>
    )
  }

export const Superintendencia = pageOf('superintendencia', KUVO_INFORMATION.superintendencia)
export const SavingAccountRules = pageOf('account-rules', KUVO_INFORMATION.savingAccountRules)
export const PersonalData = pageOf('personal-data', KUVO_INFORMATION.dataTreatment)
export const PrivacyPolicy = pageOf('privacy-policy', KUVO_INFORMATION.privacyPolicy)
