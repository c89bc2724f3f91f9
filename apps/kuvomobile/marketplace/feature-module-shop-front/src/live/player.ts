import { Installation } from '@kuvo/util-environment'

export const FULLSCREEN_READY_EVENT = 'FULLSCREEN_READY'
export const PLAYER_VIEW_DETECTED_EVENT = 'PLAYER_VIEW_DETECTED'

/** A page around the player of another company. Whatever the broadcast is called, it stays one value in an address. */
export function getLiveShoppingHtml(videoId: string) {
  const query = Object.entries({
    id: videoId,
    account: Installation.LIVE_SHOPPING_ACCOUNT,
    originOfProducts: 'platform',
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  const script = `${Installation.LIVE_SHOPPING_BASE_URL}/player-script/prod/nz-ps-index.js?${query.join('&')}`
  return `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no" />
  </head>
  <body style="margin:0; padding:0; overflow:hidden;">
    <div id="nz-player"></div>
    <script id="nz-player-script" type="module" src="${escaped(script)}"></script>
  </body>
</html>`
}

const entities = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
  ["'", '&#39;'],
])
const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => entities.get(sign) ?? '')

/** Keeps the player in its full-screen view, and says when it is there. */
export const LIVE_SHOPPING_FULLSCREEN_SCRIPT = `
  (function () {
    var control, view
    function tell(message) {
      window.ReactNativeWebView.postMessage(message)
    }
    function find(name) {
      var player = document.getElementsByTagName('nz-player')[0]
      return player && player.shadowRoot && player.shadowRoot.querySelector('[class^="' + name + '"]')
    }
    var search = setInterval(function () {
      if (!control && (control = find('_playerVideoMobileFullscreen'))) {
        if (control.style.display !== 'none') control.click()
        control.style.display = 'none'
        tell('${FULLSCREEN_READY_EVENT}')
      }
      if (!view && (view = find('_playerUi_apeyh_1'))) tell('${PLAYER_VIEW_DETECTED_EVENT}')
      if (control && view) clearInterval(search)
    }, 1000)
    setInterval(function () {
      if (control && view && view.style.height !== '100vh') control.click()
    }, 1000)
  })();
  true
`

/** Lets the small player on the shop's front fill its frame. */
export const FIX_VIDEO_SIZE_SCRIPT = `
  (function () {
    var container = document.getElementsByClassName('container')[0]
    document.body.style.overflow = 'hidden'
    if (container) container.style.position = 'unset'
  })();
  true
`
