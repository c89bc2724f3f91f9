import { WallPage } from '@kuvo/shared-feature-lending'
import { useShareFile } from '@kuvo/shared-hooks'
import { LoadFailed, ToastProvider } from '@kuvo/ui-components'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useMutation } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useGetStatementSignedUrl } from '../data/statements'
import { DocumentHeader } from '../Header'
import { ToastContent, useOnlyToast } from '../toastParts'
import { fetchDocument, type OpenDocument } from './openDocument'
import { PdfView } from './PdfView'

export const DocumentViewerScreen = () => (
  <ToastProvider>
    <DocumentViewer />
  </ToastProvider>
)

/** A statement to read, and to take along. */
export function DocumentViewer() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements.viewer' })
  const { cutOffDate = '' } = useKuvoRoute<{ cutOffDate?: string }>().params ?? {}
  const { getStatementSignedUrl } = useGetStatementSignedUrl()
  const { sharePDF } = useShareFile()
  const navigation = useKuvoNavigation()
  const toast = useOnlyToast()
  const styles = useStyles()

  const showFailure = () => toast.show((removeToast) => <Toast removeToast={removeToast} />)
  const getAddress = async () => (await getStatementSignedUrl({ cutOffDate })).signedUrl
  const { document, hasFailed, fail, retry } = useDocument(getAddress, showFailure)
  const name = t('file-name', { date: getFormattedDate(cutOffDate, DateFormats.LARGE_DATE) })
  // The first address has ended by the time that somebody has read the document.
  const download = useMutation({
    mutationFn: async () => sharePDF(await getAddress(), name),
    onMutate: toast.hide,
    onError: showFailure,
  })

  function tryAgain() {
    toast.hide()
    retry()
  }

  return (
    <WallPage>
      <DocumentHeader onBack={navigation.goBack} onShare={() => download.isPending || download.mutate()} />
      <View style={styles.viewer}>
        {hasFailed && <LoadFailed title={t('load-failed')} onRetry={tryAgain} />}
        {!hasFailed && document && <PdfView uri={document.uri} title={name} onError={fail} />}
        {!hasFailed && !document && (
          <View role="status" aria-busy aria-label={t('loading')} style={styles.loading}>
            <Loader size="lg" />
          </View>
        )}
      </View>
    </WallPage>
  )
}

/** The document lives on the phone for as long as it is shown. */
function useDocument(getAddress: () => Promise<string>, onFailure: () => void) {
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setHasFailed] = useState(false)
  const [document, setDocument] = useState<OpenDocument>()

  function fail() {
    setHasFailed(true)
    onFailure()
  }
  const load = useEffectEvent(async () => fetchDocument(await getAddress()))
  const giveUp = useEffectEvent(fail)

  useEffect(() => {
    let isWanted = true
    let opened: OpenDocument | undefined
    load().then(
      (loaded) => {
        if (!isWanted) return loaded.remove()
        opened = loaded
        setDocument(loaded)
      },
      () => isWanted && giveUp(),
    )
    return () => {
      isWanted = false
      opened?.remove()
    }
  }, [attempt])

  function retry() {
    setDocument(undefined)
    setHasFailed(false)
    setAttempt(attempt + 1)
  }

  return { document, hasFailed, fail, retry }
}

export function Toast({ removeToast }: { removeToast: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements.toast.error' })
  return <ToastContent lines={[t('message')]} dismiss={t('dismiss')} removeToast={removeToast} />
}

const useStyles = makeStyles((theme) => ({
  viewer: { flex: 1, padding: theme.Spacing8 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}))
