export { groupMarkdownIntoFaqSections } from './data/groupMarkdownIntoFaqSections'
export { FaqsHooks } from './data/useFaqScreen'
export { FaqScreen } from './screen/FaqScreen'
export { FaqsComponents } from './screen/FaqsComponents'
