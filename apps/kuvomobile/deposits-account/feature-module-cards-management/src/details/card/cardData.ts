import { CardProductType, CardProvider, CardStatus, CardType } from '@kuvo/shared-bff-util-documents'
import { DebitCardActive, DebitCardFrozen } from '@kuvo/ui-icons'
import { object, parseJson, pipe, string } from 'valibot'

/** What the processor's page tells of a card, in elements of its own. */
export const CARD_FIELDS = [
  { key: 'pan', elementId: 'pan', maskingPattern: '**** **** **** ****' },
  { key: 'expirationDate', elementId: 'expiration-date', maskingPattern: '**/**', removePrefix: 'Exp: ' },
  { key: 'securityCode', elementId: 'security-code', maskingPattern: '***', removePrefix: 'CVC: ' },
  { key: 'cvvExpirationTime', elementId: 'cvv-expiration-time', removePrefix: 'Expira en: ' },
  { key: 'name', elementId: 'name', maskingPattern: '******** ********' },
] as const

export type CardData = Record<(typeof CARD_FIELDS)[number]['key'], string>

export const NO_DATA: CardData = { pan: '', expirationDate: '', securityCode: '', cvvExpirationTime: '', name: '' }

/**
 * Runs in the processor's page, which may fill in its texts a while after it has come. Then it tells them, once, to the
 * card that opened the page.
 */
export const tellTexts = `
  (function (ids) {
    var tries = 0
    var timer = setInterval(function () {
      var texts = ids.map(function (id) {
        var element = document.getElementById(id)
        return element ? element.textContent.trim() : ''
      })
      if (texts.every(Boolean)) {
        window.ReactNativeWebView.postMessage(JSON.stringify({ texts: texts.join('\\n') }))
        clearInterval(timer)
      } else if (++tries > 100) clearInterval(timer)
    }, 200)
  })(${JSON.stringify(CARD_FIELDS.map(({ elementId }) => elementId))})
`

export const TextsSchema = pipe(string(), parseJson(), object({ texts: string() }))

/** The page's texts without the labels that they begin with. */
export function readTexts(texts: string) {
  const values = texts.split('\n')
  return Object.fromEntries(
    CARD_FIELDS.map((field, index) => {
      const text = values[index] ?? ''
      const prefix = 'removePrefix' in field ? field.removePrefix : ''
      return [field.key, text.startsWith(prefix) ? text.slice(prefix.length) : text]
    }),
  ) as CardData
}

/** For a time that the page writes in another way. */
const USUAL_SECONDS = 300

/** From "4:32" to the seconds that are left. */
export function secondsIn(time: string) {
  const [, minutes, seconds] = /^(\d{1,2}):(\d{2})$/.exec(time) ?? []
  return minutes && seconds ? Number(minutes) * 60 + Number(seconds) : USUAL_SECONDS
}

// The names of a card's attributes, as its texts have them.
export const CARD_BRANDS = { [CardProvider.Mastercard]: 'mastercard', [CardProvider.Visa]: 'visa' } as const
export const CARD_TYPES = { [CardType.Physical]: 'physical', [CardType.Virtual]: 'virtual' } as const
export const CARD_PRODUCT_TYPES = {
  [CardProductType.Debit]: 'debit',
  [CardProductType.Credit]: 'credit',
  [CardProductType.Prepaid]: 'prepaid',
} as const

export const CardBackground = { Active: DebitCardActive, Frozen: DebitCardFrozen }

export const CARD_BACKGROUND_BY_STATUS = {
  [CardStatus.Active]: CardBackground.Active,
  [CardStatus.Blocked]: CardBackground.Active,
  [CardStatus.Created]: CardBackground.Active,
  [CardStatus.Expired]: CardBackground.Active,
  [CardStatus.Frozen]: CardBackground.Frozen,
  [CardStatus.Inactive]: CardBackground.Active,
}
