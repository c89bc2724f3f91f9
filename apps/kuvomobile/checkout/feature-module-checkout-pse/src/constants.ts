/** How long somebody reads how it ended before they are led on. */
export const PSE_REDIRECT_DELAY_MS = 4000

export const PSE_BNPN_FORM_SLUG = '/pse-payment-co'
export const PSE_BNPN_SUMMARY_SLUG = '/bnpn-summary-co'

/**
 * Runs in every page of the payment: tells the app when the page reports a declination, and changes nothing. It only
 * hints at the end; the payment's status decides.
 */
export const PSE_DECLINATION_INTERCEPT_SCRIPT = `(function () {
  function hear(method, address) {
    if (String(method || 'GET').toUpperCase() !== 'POST' || String(address).indexOf('/declinations') < 0) return
    window.ReactNativeWebView && window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'PSE_DECLINATION' }))
  }
  var ask = window.fetch
  window.fetch = function (target, options) {
    hear((options && options.method) || (target && target.method), (target && target.url) || target)
    return ask.apply(this, arguments)
  }
  var open = XMLHttpRequest.prototype.open
  XMLHttpRequest.prototype.open = function (method, address) {
    hear(method, address)
    return open.apply(this, arguments)
  }
})()
true`
