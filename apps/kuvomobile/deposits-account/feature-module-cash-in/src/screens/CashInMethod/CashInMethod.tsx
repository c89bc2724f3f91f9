import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { Layout } from '../../layout/Layout'
import { AccountThatReceives } from './AccountThatReceives'
import { CashInMethodsProvider, useCashInMethodsContext } from './CashInMethodsContext'
import { Fragments } from './Fragments'

/** The first step: the ways to bring money, for an account that takes it. */
export function CashInMethod() {
  const navigation = useKuvoNavigation()
  return (
    <Layout.Wrapper>
      <Layout.Header onBack={() => navigation.goBack()} onClose={useOpenSavings()} />
      <AccountThatReceives>
        <CashInMethodsProvider>
          <Ways />
        </CashInMethodsProvider>
      </AccountThatReceives>
    </Layout.Wrapper>
  )
}

function Ways() {
  const { text, statuses, actions } = useCashInMethodsContext()
  return (
    <>
      <Layout.Body>
        <Text.Title variant="screen">{text.title}</Text.Title>
        <Fragments.MethodsStatuses />
        <Fragments.CashInGroup />
      </Layout.Body>
      <Layout.Footer>
        <Form.FormMessage>{statuses.isFailed && text.failed}</Form.FormMessage>
        <Button.Primary
          isFullWidth
          disabled={!statuses.hasChosen}
          isLoading={statuses.isPending}
          onPress={actions.handleSelectMethod}
        >
          {text.submitLabel}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}
