/*
 * Builds a fixed set of transactions and shows them in the list, followed by its tabs, footers and
 * empty states. One helper turns a type, a title and an amount into the nested node the list
 * reads, so each sample spells out only what sets it apart. The footers and empty states share
 * their props through spreads and differ in the loading and error flags. The chosen tab is kept in
 * state but does not filter the list.
 */
import { getDetailedCurrency } from '@kuvo/currency-util-format'
import {
  AvatarType,
  TransactionNodeStatus as Status,
  TransactionNodeType as Type,
} from '@kuvo/shared-bff-util-documents'
import { type TransactionConstants, TransactionsComponents } from '@kuvo/shared-feature-deposits-transactions'
import { useState } from 'react'
import { Section } from '../Section'

const { Transaction, TransactionsList } = TransactionsComponents
const nothing = () => {}

/**
 * Whatever is not named in the destructuring lands in metadata and replaces the nulls there, as
 * avatar does. A tax of 0 gives a null gmf, while 594.6 gives a formatted one. The formatted sign
 * is overwritten with null, so the spread must come first. Every node has the id '1'; the cursor
 * differs by type, status and title, so a new sample needs a combination not yet used.
 */
const movement = (
  type: Type,
  title: string,
  pesos: number,
  { status = Status.Succeed, statusDetail = null, tax = 0, time = '11:20 a. m.', ...metadata }: Details = {},
) => ({
  cursor: `${type}-${status}-${title}`,
  node: {
    id: '1',
    accountId: '1',
    type,
    status,
    statusDetail,
    title,
    amount: { formatted: { ...getDetailedCurrency(pesos).formatted, sign: null } },
    gmf: tax ? { formatted: getDetailedCurrency(tax).formatted } : null,
    createdAt: { date: '2 de enero', time },
    metadata: { avatar: null, color: null, hasDetailsView: null, ...metadata },
  },
})

interface Details {
  status?: Status
  statusDetail?: string | null
  tax?: number
  time?: string
  avatar?: { type: AvatarType; color: string; size: null; source: null; name: string | null; icon: string | null }
  hasDetailsView?: boolean
}

const pocket = { type: AvatarType.Icon, color: 'success', size: null, source: null, name: null, icon: 'piggy-bank' }
/**
 * Type, colour and name replace those of the pocket; the 'piggy-bank' icon stays in the object
 * beside the initials type.
 */
const person = { ...pocket, type: AvatarType.Initials, color: 'info', name: 'Camila Torres' }
const refused = { status: Status.RejectedByInsufficientBalance, statusDetail: 'No alcanzó el saldo' }

/**
 * The two 'Recarga desde Banco Ribera' entries share type and title but not status, which keeps
 * their cursors apart. The very long title and 123_456_789.5 try the row's width, and 86_350.5 an
 * amount with a fraction.
 */
const movements = [
  movement(Type.DebitCardCashOut, 'Café La Vereda', 9800),
  movement(Type.ExternalTransferIn, 'Nómina Textiles Aurora', 2_150_000),
  movement(Type.DebitCardCashOut, 'Estación La Sabana', 50_000, { status: Status.Pending }),
  movement(Type.DebitCardCashOut, 'Mercado El Trapiche', 148_650, { tax: 594.6 }),
  movement(Type.ExternalTransferOut, 'Envío a Caja del Eje', 3_200_000, refused),
  movement(Type.PseDepositIn, 'Recarga desde Banco Ribera', 9_000_000, { status: Status.Failed }),
  movement(Type.PseDepositIn, 'Recarga desde Banco Ribera', 300_000, { status: Status.Pending }),
  movement(Type.PsePaymentOut, 'Energía del Valle', 86_350.5),
  movement(Type.WithdrawAtm, 'Retiro en cajero', 200_000),
  movement(
    Type.InternalTransferOut,
    'María de los Ángeles Villavicencio Santodomingo, arriendo de enero y febrero con la administración',
    123_456_789.5,
  ),
  movement(Type.SelfTransferOut, 'A Viaje a la costa', 640_000, { avatar: pocket }),
  movement(Type.SelfTransferIn, 'Desde Viaje a la costa', 40_000, { avatar: pocket }),
  movement(Type.SelfTransferIn, 'De Camila', 40_000, { avatar: person, hasDetailsView: false }),
  movement(Type.SelfTransferIn, 'Desde Para imprevistos', 70_000, { status: Status.Pending, avatar: pocket }),
  movement(Type.SelfTransferOut, 'A Para imprevistos', 900_000, { ...refused, avatar: pocket }),
  movement(Type.Balance, 'Saldo del mes', 3_418_250.75),
]

export function Movements() {
  // The key type comes from the tabs constant, so a tab missing there cannot be selected here
  // without a type error.
  const [selectedTab, setSelectedTab] = useState<keyof typeof TransactionConstants.TRANSACTIONS_TABS>('ALL')
  const foot = { isTransactionLoading: false, loadMoreTransactions: nothing, loadMoreLabel: 'Ver más', isError: false }
  const words = { emptyLabel: 'Aún no tienes movimientos', errorLabel: 'No pudimos cargar tus movimientos' }
  const pageInfo = { hasNextPage: true, endCursor: '1' }
  // Gathers what a footer needs in its resting state. A flag written after the spread wins, so
  // isError turns this same set into the failed footer. The empty states take only the words and
  // set both flags themselves.
  const more = { ...foot, ...words, pageInfo, onRetry: nothing }
  return (
    <>
      <Section title="Movimientos">
        <TransactionsList
          scrollEnabled={false}
          data={movements}
          ListFooterComponent={<TransactionsList.Footer {...more} />}
        />
      </Section>
      <Section title="Sus pestañas">
        <TransactionsList.Tabs
          selectedTab={selectedTab}
          onTabChange={setSelectedTab}
          tabNames={{ ALL: 'Todos', CASH_IN: 'Entran', CASH_OUT: 'Salen' }}
        />
      </Section>
      <Section title="Más de ellos">
        <TransactionsList.Footer {...more} isTransactionLoading />
        <TransactionsList.Footer {...more} isError />
      </Section>
      <Section title="Sin movimientos">
        <TransactionsList.EmptyState {...words} isTransactionLoading isError={false} onRetry={nothing} />
        <TransactionsList.EmptyState {...words} isTransactionLoading={false} isError onRetry={nothing} />
        <TransactionsList.EmptyState {...words} isTransactionLoading={false} isError={false} onRetry={nothing} />
        <Transaction.Loading />
      </Section>
    </>
  )
}
