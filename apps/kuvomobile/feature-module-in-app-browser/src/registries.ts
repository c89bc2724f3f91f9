/*
 * Sorts the browser's parts into two objects for other packages: the screen to navigate to, and
 * the pieces that can be placed on their own.
 */
import { InAppBrowser } from './browser/InAppBrowser'
import { BrowserLoadingState } from './components/BrowserLoadingState'
import { Footer } from './components/Footer'
import { Header } from './components/Header'
import { RedirectionMessage } from './components/RedirectionMessage'

export const InAppBrowserScreens = { InAppBrowser }

export const InAppBrowserModuleComponents = { Header, Footer, RedirectionMessage, BrowserLoadingState }
