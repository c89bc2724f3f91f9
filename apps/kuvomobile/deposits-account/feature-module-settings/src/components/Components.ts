import { Option } from '@kuvo/deposits-ui-components'
import { OldDocumentsCard } from './OldDocumentsCard'
import { WebView } from './WebView'
import { YearSelector } from './YearSelector'

export const Components = { OldDocumentsCard, Option, WebView, YearSelector }
