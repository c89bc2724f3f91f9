import { TransactionSections, TransactionSummaryHeader } from '@kuvo/deposits-ui-components'
import type { GetTransactionDetailQuery } from '@kuvo/shared-bff-util-documents'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Icon } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView } from 'react-native'
import { Fragments } from './Fragments'
import { ActionsContainer } from './MovementPage'
import { MovementSkeleton } from './MovementSkeleton'
import { useTransactionDetailsContext } from './TransactionDetailsContext'

function Loading() {
  const styles = useStyles()
  return (
    <>
      <MovementSkeleton />
      <ActionsContainer>
        <Skeleton style={styles.button} />
        <Skeleton style={styles.button} />
      </ActionsContainer>
    </>
  )
}

function Content({ transaction }: { transaction: GetTransactionDetailQuery['getTransactionDetail'] }) {
  const { summary, section } = transaction
  const { iconName, iconColor, avatarColor, tagType } = useTransactionDetailsContext().statusVisualMetadata
  const styles = useStyles()
  return (
    <>
      <ScrollView {...scrollByKeyboard} style={styles.scroll} contentContainerStyle={styles.content}>
        <TransactionSummaryHeader
          avatarIcon={iconName && <Icon name={iconName} color={iconColor} />}
          avatarColor={avatarColor}
          title={summary.title}
          amount={summary.amount.formatted.full}
          statusDetail={summary.statusDetail}
          tagType={tagType}
        />
        <TransactionSections sections={section} />
        <Fragments.InlineReport type={summary.type} />
      </ScrollView>
      <Fragments.Actions />
    </>
  )
}

export const UiStates = { Loading, Content }

const useStyles = makeStyles((theme) => ({
  scroll: { flex: 1 },
  content: { padding: theme.Spacing24 },
  button: { height: 48 },
}))
