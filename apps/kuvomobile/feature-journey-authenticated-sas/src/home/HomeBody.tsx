import { CreditSummary } from '@kuvo/feature-module-lending'

/** What the home shows of the client's credit. */
export const HomeBody = () => <CreditSummary />
