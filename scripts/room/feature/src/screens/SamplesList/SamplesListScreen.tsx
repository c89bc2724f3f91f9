/*
 * Shows the samples with a button to delete each and one to add more. The page and its title stay
 * up while the part inside changes between skeleton, load failure and list. A press on a row's
 * trash icon remembers that item and opens the one confirmation sheet that the rows share;
 * confirming deletes the item by its id and then shows a snackbar. Adding happens on another
 * screen, reached by navigation.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { ConfirmSheet, EmptyState, LoadFailed, Page } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, snackbar, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { type SamplesItem, useDeleteSamplesItem, useSamples } from '../../data/samples'
import { SamplesRoutes } from '../../SamplesRoutes'

export function SamplesListScreen() {
  const { t } = useTranslation('feature-module-samples', { keyPrefix: 'samples' })
  return (
    <Page title={t('title')}>
      <Samples />
    </Page>
  )
}

function Samples() {
  const { t } = useTranslation('feature-module-samples', { keyPrefix: 'samples' })
  const samples = useSamples()
  const { mutateAsync: deleteItem } = useDeleteSamplesItem()
  const navigation = useKuvoNavigation()
  const confirmation = useRef<BottomSheetModal>(null)
  // Stays undefined until the first press on a trash icon; closing the sheet does not clear it,
  // and the next press overwrites it.
  const [chosen, setChosen] = useState<SamplesItem>()
  const styles = useStyles()

  // These returns stand below all hooks, as React needs the same hooks on every render.
  if (samples.isPending) return <SamplesSkeleton />
  if (samples.isLoadingError) return <LoadFailed title={t('failed')} onRetry={samples.refetch} />

  function askToDelete(item: SamplesItem) {
    setChosen(item)
    confirmation.current?.present()
  }

  return (
    <>
      <FlatList
        data={samples.data}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.content}
        ListFooterComponent={
          <Button.Primary isFullWidth onPress={() => navigation.navigate(SamplesRoutes.SAMPLES_NEW)}>
            {t('add')}
          </Button.Primary>
        }
        ListEmptyComponent={<EmptyState title={t('empty.title')} description={t('empty.description')} />}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text.Body style={styles.name}>{item.name}</Text.Body>
            <Button.Ghost isSquare aria-label={t('delete', { name: item.name })} onPress={() => askToDelete(item)}>
              <Icon name="trash" />
            </Button.Ghost>
          </View>
        )}
      />
      <ConfirmSheet
        ref={confirmation}
        title={t('confirmation.title', { name: chosen?.name })}
        confirmLabel={t('confirmation.delete')}
        cancelLabel={t('confirmation.keep')}
        failedText={t('confirmation.failed')}
        onConfirm={async () => {
          // Awaited, so that a rejected deletion skips the snackbar below and reaches the sheet,
          // which holds the text for failures.
          if (chosen) await deleteItem(chosen.id)
          snackbar({ description: t('deleted') })
        }}
      />
    </>
  )
}

function SamplesSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.content}>
      <Skeleton style={styles.waitingRow} />
      <Skeleton style={styles.waitingRow} />
      <Skeleton style={styles.waitingRow} />
    </View>
  )
}

/**
 * The list and its skeleton share `content`, so padding and gaps agree; its flexGrow lets the
 * content fill the list's height when rows are few or none.
 */
const useStyles = makeStyles((theme) => ({
  content: { flexGrow: 1, padding: theme.Spacing24, gap: theme.Spacing12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  name: { flex: 1 },
  waitingRow: { height: 48 },
}))
