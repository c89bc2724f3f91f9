import { FaqCardItem } from './FaqCardItem'
import { FaqSectionButton } from './FaqSectionButton'

export const FaqsComponents = { FaqCardItem, FaqSectionButton }
