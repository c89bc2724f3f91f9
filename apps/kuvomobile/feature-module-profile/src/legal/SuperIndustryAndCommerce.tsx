import { CHANNELS_LINKS } from '@kuvo/util-contact-channels'
import { WebPageScreen } from './WebPageScreen'

/** The authority's own site, as it is: nobody should take it for ours. */
export const SuperIndustryAndCommerce = () => <WebPageScreen title="" uri={CHANNELS_LINKS.sic_url} showSiteHeader />
