import { Envs } from '@kuvo/util-environment'
import { DEEPLINK_ONE_LINK_PREFIX, DEEPLINK_URL_REDIRECTION_PREFIXES } from './constants'
import { getDeeplinkParams } from './getDeeplinkParams'

const [dynamicLinks, , website] = DEEPLINK_URL_REDIRECTION_PREFIXES
const encoded = (link: string) => encodeURIComponent(link)

test.each([
  ['zurezova://', { screenName: '' }],
  ['zurezova://screenName=A&screenName=B&flag&note=a=b', { screenName: 'B', flag: undefined, note: 'a' }],
  [
    'zurezova://home/home',
    { screenName: 'FEATURE_JOURNEY_AUTHENTICATED_HOME', guestScreenName: 'FEATURE_JOURNEY_GUEST_HOME' },
  ],
  [`${website}/descarga-la-app?screenName=A&id=1#top`, { screenName: 'A', id: '1' }],
  [`${dynamicLinks}?link=${encoded('zurezova://screenName=A&id=1')}&apn=com.kuvomobile`, { screenName: 'A', id: '1' }],
  [`${DEEPLINK_ONE_LINK_PREFIX}?af_web_dp=${encoded(`${website}?screenName=A`)}&c=x`, { screenName: 'A' }],
])('%s', (link, params) => expect(getDeeplinkParams(link)).toEqual(params))

test.each([
  `${Envs.KUVO_DOMAIN}.example.com/?screenName=A`,
  `${Envs.KUVO_DOMAIN}@example.com/?screenName=A`,
  `${dynamicLinks}?link=${encoded('https://example.com/?screenName=A')}`,
  'not a link',
])('refuses %s', (link) => expect(() => getDeeplinkParams(link)).toThrow())
