import { HeaderClosable } from './HeaderClosable'
import { Body, Footer, LegalDocumentsLayout } from './parts'
import { SettingsHeader } from './SettingsHeader'
import { SettingsLayout } from './SettingsLayout'

export const Layout = { SettingsHeader, HeaderClosable, SettingsLayout, LegalDocumentsLayout, Body, Footer }
