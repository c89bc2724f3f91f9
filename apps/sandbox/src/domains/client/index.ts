import { inDays } from '../../core/dates.ts'
import type { Domain } from '../../core/domain.ts'
import { fullName, type Person } from '../../core/person.ts'

export default {
  resolvers: {
    Query: {
      me: (_, __, { person }) => person,
      getUserRole: (_, __, { person }) => person,
      getClient: (_, __, { person }) => ifClient(person),
      getClientInfo: (_, __, { person }) => ifClient(person),
      getPreapproval: (_, __, { person }) => (person.role === 'PREAPPROVED_USER' ? person : null),
    },

    Mutation: {
      updateMarketingPreferences: (_, { updateMarketingPreferencesInput: { optStatus } }, { person, headers }) => {
        // Each company has its own leave.
        if (headers.get('x-legal-entity') === 'CF') person.savingsMarketing = optStatus
        else person.marketing = optStatus
        return { optStatus }
      },
    },

    // The parent is the person, also for fields that other domains add.
    Client: {
      fullName,
      isActive: () => true,
      phoneNumber: ({ phone }: Person) => `+57${phone}`,
      document: ({ nationalId }: Person) => ({ number: nationalId, type: 'CC' }),
      marketingPreferences: ({ marketing }: Person) => ({ optStatus: marketing }),
    },

    Preapproval: {
      fullName,
      amount: ({ preapprovalAmount }: Person) => preapprovalAmount,
      expirationDate: ({ preapprovalDays }: Person) => inDays(preapprovalDays),
      used: ({ hasUsedPreapproval }: Person) => hasUsedPreapproval,
      isCreditLine: ({ preapprovalProduct }: Person) => preapprovalProduct !== 'ZUVERI',
      productV2: ({ preapprovalProduct }: Person) => preapprovalProduct,
    },
  },
} satisfies Domain

const ifClient = (person: Person) => (person.role === 'CLIENT_USER' ? person : null)
