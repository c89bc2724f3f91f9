import { TransactionFeedback } from '@kuvo/deposits-ui-components'
import { GlassBackground } from './GlassBackground/GlassBackground'

export const CashInModuleComponents = { GlassBackground, TransactionFeedback }
