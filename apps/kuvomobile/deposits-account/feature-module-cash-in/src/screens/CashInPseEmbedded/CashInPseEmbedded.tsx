import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { EmbeddedPage } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { BankCover } from '../../components/BankCover'
import { Layout } from '../../layout/Layout'
import { useCashInPseEmbedded } from './useCashInPseEmbedded'

const UiStates = { Loading: BankCover }

/** The bank's own page. However the person leaves it, they learn next how the deposit stands. */
export function CashInPseEmbedded() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.pse-embedded' })
  const { uri, isLoading, handleFinishLoading, handleNavigationStateChange, handleLinkElsewhere, handleLeave } =
    useCashInPseEmbedded()
  useBackHandlerRemover(() => {
    handleLeave()
    return true
  })
  return (
    <Layout.Wrapper>
      <Layout.Header onClose={handleLeave} />
      {uri ? (
        <EmbeddedPage
          uri={uri}
          hosts="any"
          // The one over the whole screen is enough.
          cover={<View />}
          onLoad={handleFinishLoading}
          onFail={handleFinishLoading}
          onArrive={handleNavigationStateChange}
          onLinkElsewhere={handleLinkElsewhere}
        />
      ) : null}
      <Layout.Footer>
        <Button.Secondary isFullWidth onPress={handleLeave}>
          {t('done')}
        </Button.Secondary>
      </Layout.Footer>
      {isLoading && uri ? <UiStates.Loading title={t('title')} /> : null}
    </Layout.Wrapper>
  )
}
