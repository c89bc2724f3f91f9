import { CreditHome } from '@kuvo/feature-module-lending'

/** What the home shows of the client's credit. */
export const HomeBody = () => <CreditHome />
