import { GreetingHeader } from './main/GreetingHeader'
import { GreetingHeaderCF } from './main/GreetingHeaderCF'
import { Header } from './main/Header'
import { IncentivesBanner } from './main/IncentivesBanner'
import { MainProfileContent } from './main/MainProfileContent'

/** What the profile's pages share. */
export const ProfileComponents = {
  GreetingHeader,
  GreetingHeaderCF,
  Header,
  IncentivesBanner,
  MainProfileContent,
}
