import { YieldsDetails } from './details/YieldsDetails'
import { YieldsFAQ } from './faq/YieldsFAQ'
import { YieldsInfo } from './info/YieldsInfo'
import { YieldsSummary } from './summary/YieldsSummary'

export const Screens = { YieldsSummary, YieldsDetails, YieldsFAQ, YieldsInfo }
