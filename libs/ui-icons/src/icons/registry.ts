// Made by scripts/icons.ts
import { addIcon } from './add'
import { airplaneIcon } from './airplane'
import { alertIcon } from './alert'
import { armchairIcon } from './armchair'
import { arrowCircleUpRightIcon } from './arrow-circle-up-right'
import { arrowDownIcon } from './arrow-down'
import { arrowLineDownLeftIcon } from './arrow-line-down-left'
import { arrowLineUpRightIcon } from './arrow-line-up-right'
import { arrowUpIcon } from './arrow-up'
import { arrowsClockwiseIcon } from './arrows-clockwise'
import { babyIcon } from './baby'
import { babyCarriageIcon } from './baby-carriage'
import { badgeBookmarkIcon } from './badge-bookmark'
import { bagIcon } from './bag'
import { bagFilledIcon } from './bag-filled'
import { bankIcon } from './bank'
import { barricadeIcon } from './barricade'
import { basketIcon } from './basket'
import { bellIcon } from './bell'
import { bicycleIcon } from './bicycle'
import { broadcastIcon } from './broadcast'
import { calendarBlankIcon } from './calendar-blank'
import { calendarCheckIcon } from './calendar-check'
import { carIcon } from './car'
import { cardsIcon } from './cards'
import { cedulaBackIcon } from './cedula-back'
import { cedulaFrontIcon } from './cedula-front'
import { chartLineUpIcon } from './chart-line-up'
import { chatCircleDotsIcon } from './chat-circle-dots'
import { checkIcon } from './check'
import { checkCircleFilledIcon } from './check-circle-filled'
import { checkSmIcon } from './check-sm'
import { chevronDownIcon } from './chevron-down'
import { chevronLeftIcon } from './chevron-left'
import { chevronRightIcon } from './chevron-right'
import { chevronUpIcon } from './chevron-up'
import { clockIcon } from './clock'
import { clockCounterClockwiseIcon } from './clock-counter-clockwise'
import { closeIcon } from './close'
import { coinIcon } from './coin'
import { coinsIcon } from './coins'
import { confettiIcon } from './confetti'
import { copyIcon } from './copy'
import { cowboyHatIcon } from './cowboy-hat'
import { creditCardIcon } from './credit-card'
import { creditCardAltIcon } from './credit-card-alt'
import { crownSimpleIcon } from './crown-simple'
import { currencyCircleDollarIcon } from './currency-circle-dollar'
import { currencyExchangeIcon } from './currency-exchange'
import { descriptionIcon } from './description'
import { deskIcon } from './desk'
import { deviceMobileIcon } from './device-mobile'
import { deviceMobileCameraIcon } from './device-mobile-camera'
import { distanceIcon } from './distance'
import { dotsThreeIcon } from './dots-three'
import { downloadIcon } from './download'
import { dressIcon } from './dress'
import { envelopeSimpleIcon } from './envelope-simple'
import { errorIcon } from './error'
import { eventUpcomingIcon } from './event-upcoming'
import { eyeIcon } from './eye'
import { eyeClosedIcon } from './eye-closed'
import { eyeglassesIcon } from './eyeglasses'
import { faceIdIcon } from './face-id'
import { fingerprintSimpleIcon } from './fingerprint-simple'
import { flagIcon } from './flag'
import { gameControllerIcon } from './game-controller'
import { gearSixIcon } from './gear-six'
import { giftIcon } from './gift'
import { globeIcon } from './globe'
import { graduationCapIcon } from './graduation-cap'
import { guitarIcon } from './guitar'
import { hairDryerIcon } from './hair-dryer'
import { handCoinsIcon } from './hand-coins'
import { handCoinsFilledIcon } from './hand-coins-filled'
import { handbagIcon } from './handbag'
import { headphonesIcon } from './headphones'
import { headsetMicIcon } from './headset-mic'
import { heartIcon } from './heart'
import { heartBrokenIcon } from './heart-broken'
import { heartFilledIcon } from './heart-filled'
import { homeIcon } from './home'
import { homeFilledIcon } from './home-filled'
import { hourglassIcon } from './hourglass'
import { identificationCardIcon } from './identification-card'
import { imageIcon } from './image'
import { imagesIcon } from './images'
import { infoIcon } from './info'
import { keyIcon } from './key'
import { kuvoFilledIcon } from './kuvo-filled'
import { leftIcon } from './left'
import { legoIcon } from './lego'
import { lessIcon } from './less'
import { lightningIcon } from './lightning'
import { lightningSlashIcon } from './lightning-slash'
import { loaderIcon } from './loader'
import { lockIcon } from './lock'
import { magnifyingGlassIcon } from './magnifying-glass'
import { mapPinIcon } from './map-pin'
import { medalIcon } from './medal'
import { moneyWavyIcon } from './money-wavy'
import { monitorIcon } from './monitor'
import { nearMeIcon } from './near-me'
import { ovenIcon } from './oven'
import { packageIcon } from './package'
import { pageInfoIcon } from './page-info'
import { paperPlaneTiltIcon } from './paper-plane-tilt'
import { passwordIcon } from './password'
import { pauseIcon } from './pause'
import { pawPrintIcon } from './paw-print'
import { paymentsIcon } from './payments'
import { pencilSimpleIcon } from './pencil-simple'
import { percentIcon } from './percent'
import { photoCameraIcon } from './photo-camera'
import { piggyBankIcon } from './piggy-bank'
import { piggyBankFilledIcon } from './piggy-bank-filled'
import { policyIcon } from './policy'
import { puzzlePieceIcon } from './puzzle-piece'
import { qrCodeIcon } from './qr-code'
import { questionIcon } from './question'
import { receiptIcon } from './receipt'
import { rewardsIcon } from './rewards'
import { rightIcon } from './right'
import { scanSmileyIcon } from './scan-smiley'
import { sealCheckIcon } from './seal-check'
import { sealCheckFilledIcon } from './seal-check-filled'
import { searchIcon } from './search'
import { selfieIcon } from './selfie'
import { shareNetworkIcon } from './share-network'
import { shieldCheckIcon } from './shield-check'
import { shieldStarIcon } from './shield-star'
import { shootingStarIcon } from './shooting-star'
import { shoppingCartIcon } from './shopping-cart'
import { shoppingCartFilledIcon } from './shopping-cart-filled'
import { sixZeroIcon } from './six-zero'
import { slidersHorizontalIcon } from './sliders-horizontal'
import { snowflakeIcon } from './snowflake'
import { sortAscendingIcon } from './sort-ascending'
import { squareOutIcon } from './square-out'
import { squaresFourIcon } from './squares-four'
import { starIcon } from './star'
import { starFilledIcon } from './star-filled'
import { starFourIcon } from './star-four'
import { starFourFilledIcon } from './star-four-filled'
import { storefrontIcon } from './storefront'
import { successIcon } from './success'
import { sunHorizonIcon } from './sun-horizon'
import { swapIcon } from './swap'
import { tShirtIcon } from './t-shirt'
import { tagIcon } from './tag'
import { threeZeroIcon } from './three-zero'
import { timerIcon } from './timer'
import { timerFastIcon } from './timer-fast'
import { trashIcon } from './trash'
import { trophyIcon } from './trophy'
import { truckIcon } from './truck'
import { unlockedBenefitIcon } from './unlocked-benefit'
import { uploadIcon } from './upload'
import { userIcon } from './user'
import { userCircleCheckIcon } from './user-circle-check'
import { userFilledIcon } from './user-filled'
import { usersIcon } from './users'
import { volleyballIcon } from './volleyball'
import { walletIcon } from './wallet'
import { walletFilledIcon } from './wallet-filled'
import { warningIcon } from './warning'
import { watchIcon } from './watch'
import { whatsappIcon } from './whatsapp'
import { wifiHighIcon } from './wifi-high'
import { wifiSlashIcon } from './wifi-slash'

/** Every icon by its name. An icon is evaluated when it is first read. */
export const ICON_REGISTRY = {
  // A getter reads the imported binding only when a caller asks for the name, so building this
  // object reads none of the icons. Each access runs the getter again and returns whatever the
  // binding holds then. A name with no entry gives undefined and not an error, unless
  // Object.prototype has a member of that name.
  get add() {
    return addIcon
  },
  // The properties have getters and no setters, so TypeScript treats them as read-only, and
  // assigning to one throws in strict mode, which ES modules always use.
  get airplane() {
    return airplaneIcon
  },
  // Object.keys lists the names without running a getter. Object.values, Object.entries and a
  // spread run all of them, and so read every icon at once.
  get alert() {
    return alertIcon
  },
  get armchair() {
    return armchairIcon
  },
  // The hyphens make the quotes necessary, since the bare name would not parse. Callers need
  // brackets too, as in ICON_REGISTRY['arrow-circle-up-right'].
  get 'arrow-circle-up-right'() {
    return arrowCircleUpRightIcon
  },
  // The key is the module's file name, and the binding is the same words in camel case with Icon
  // added: arrow-down becomes arrowDownIcon.
  get 'arrow-down'() {
    return arrowDownIcon
  },
  // The counterpart is arrow-line-up-right, where both the arrow's direction and the side of the
  // bar are reversed.
  get 'arrow-line-down-left'() {
    return arrowLineDownLeftIcon
  },
  get 'arrow-line-up-right'() {
    return arrowLineUpRightIcon
  },
  // This arrow has a shaft. For the bare head, use chevron-up.
  get 'arrow-up'() {
    return arrowUpIcon
  },
  // Names stand in plain character order, in which a hyphen comes before the letters: arrow-up
  // precedes arrows-clockwise, hand-coins precedes handbag, and t-shirt precedes tag.
  get 'arrows-clockwise'() {
    return arrowsClockwiseIcon
  },
  get baby() {
    return babyIcon
  },
  get 'baby-carriage'() {
    return babyCarriageIcon
  },
  // The shape is a plain ribbon with a notched foot; no badge is drawn around it.
  get 'badge-bookmark'() {
    return badgeBookmarkIcon
  },
  get bag() {
    return bagIcon
  },
  // A filled form is an entry of its own and not an option of the plain one. To show a selected
  // state, a caller switches names, here from bag to bag-filled.
  get 'bag-filled'() {
    return bagFilledIcon
  },
  get bank() {
    return bankIcon
  },
  get barricade() {
    return barricadeIcon
  },
  get basket() {
    return basketIcon
  },
  get bell() {
    return bellIcon
  },
  get bicycle() {
    return bicycleIcon
  },
  get broadcast() {
    return broadcastIcon
  },
  // The area under the header is empty, so this icon shows no date and no state.
  get 'calendar-blank'() {
    return calendarBlankIcon
  },
  get 'calendar-check'() {
    return calendarCheckIcon
  },
  get car() {
    return carIcon
  },
  // Two plain overlapping cards. The one with a stripe, for payment, is credit-card.
  get cards() {
    return cardsIcon
  },
  // The two sides are two names, and there is no plain cedula entry to fall back on.
  get 'cedula-back'() {
    return cedulaBackIcon
  },
  get 'cedula-front'() {
    return cedulaFrontIcon
  },
  get 'chart-line-up'() {
    return chartLineUpIcon
  },
  get 'chat-circle-dots'() {
    return chatCircleDotsIcon
  },
  get check() {
    return checkIcon
  },
  // There is no check-circle key, so removing -filled from a name does not always give another
  // valid one.
  get 'check-circle-filled'() {
    return checkCircleFilledIcon
  },
  // A separate drawing and not check at a smaller size; the registry knows nothing of sizes. It is
  // built by ownIcon, but is looked up like the others.
  get 'check-sm'() {
    return checkSmIcon
  },
  get 'chevron-down'() {
    return chevronDownIcon
  },
  get 'chevron-left'() {
    return chevronLeftIcon
  },
  // A bare head; right is the arrow with a shaft.
  get 'chevron-right'() {
    return chevronRightIcon
  },
  get 'chevron-up'() {
    return chevronUpIcon
  },
  // The hands stand at three o'clock whatever the real time is, as the path is fixed.
  get clock() {
    return clockIcon
  },
  get 'clock-counter-clockwise'() {
    return clockCounterClockwiseIcon
  },
  // The cross has no ring around it, unlike the plus in plus-circle.
  get close() {
    return closeIcon
  },
  get coin() {
    return coinIcon
  },
  // One letter separates this key from coin. Both are valid, so a slip between them still compiles
  // and shows up only on screen.
  get coins() {
    return coinsIcon
  },
  get confetti() {
    return confettiIcon
  },
  get copy() {
    return copyIcon
  },
  get 'cowboy-hat'() {
    return cowboyHatIcon
  },
  // The outlined card. The key credit-card-alt leads to a second module and is not a state of this
  // one.
  get 'credit-card'() {
    return creditCardIcon
  },
  get 'credit-card-alt'() {
    return creditCardAltIcon
  },
  get 'crown-simple'() {
    return crownSimpleIcon
  },
  get 'currency-circle-dollar'() {
    return currencyCircleDollarIcon
  },
  get 'currency-exchange'() {
    return currencyExchangeIcon
  },
  get description() {
    return descriptionIcon
  },
  get desk() {
    return deskIcon
  },
  get 'device-mobile'() {
    return deviceMobileIcon
  },
  // Choose this one where the lens matters; device-mobile shows strips above and below the screen
  // instead.
  get 'device-mobile-camera'() {
    return deviceMobileCameraIcon
  },
  get distance() {
    return distanceIcon
  },
  // The dots lie in a row, and no key offers a column, so that would need a rotation by the
  // caller.
  get 'dots-three'() {
    return dotsThreeIcon
  },
  get download() {
    return downloadIcon
  },
  get dress() {
    return dressIcon
  },
  get 'envelope-simple'() {
    return envelopeSimpleIcon
  },
  // The names error, success, warning and alert lead to four modules; none is an alias of another
  // here.
  get error() {
    return errorIcon
  },
  get 'event-upcoming'() {
    return eventUpcomingIcon
  },
  get eye() {
    return eyeIcon
  },
  // A show and hide toggle has to switch between the names eye and eye-closed, as neither entry
  // takes a state.
  get 'eye-closed'() {
    return eyeClosedIcon
  },
  get eyeglasses() {
    return eyeglassesIcon
  },
  get 'face-id'() {
    return faceIdIcon
  },
  get 'fingerprint-simple'() {
    return fingerprintSimpleIcon
  },
  get flag() {
    return flagIcon
  },
  get 'game-controller'() {
    return gameControllerIcon
  },
  get 'gear-six'() {
    return gearSixIcon
  },
  get gift() {
    return giftIcon
  },
  get globe() {
    return globeIcon
  },
  get 'graduation-cap'() {
    return graduationCapIcon
  },
  get guitar() {
    return guitarIcon
  },
  get 'hair-dryer'() {
    return hairDryerIcon
  },
  get 'hand-coins'() {
    return handCoinsIcon
  },
  get 'hand-coins-filled'() {
    return handCoinsFilledIcon
  },
  // Not an alias of bag or basket; the three names come from three modules.
  get handbag() {
    return handbagIcon
  },
  get headphones() {
    return headphonesIcon
  },
  get 'headset-mic'() {
    return headsetMicIcon
  },
  get heart() {
    return heartIcon
  },
  // Three keys share the heart stem: the plain one, this one and heart-filled.
  get 'heart-broken'() {
    return heartBrokenIcon
  },
  get 'heart-filled'() {
    return heartFilledIcon
  },
  get home() {
    return homeIcon
  },
  get 'home-filled'() {
    return homeFilledIcon
  },
  get hourglass() {
    return hourglassIcon
  },
  get 'identification-card'() {
    return identificationCardIcon
  },
  get image() {
    return imageIcon
  },
  get images() {
    return imagesIcon
  },
  get info() {
    return infoIcon
  },
  // An ordinary icon name like the others; it has nothing to do with React's key prop.
  get key() {
    return keyIcon
  },
  // Another filled name without a plain partner: the object has no kuvo key.
  get 'kuvo-filled'() {
    return kuvoFilledIcon
  },
  get left() {
    return leftIcon
  },
  get lego() {
    return legoIcon
  },
  // Goes with add: the horizontal stroke has the same place, length and thickness in both paths,
  // so swapping the two only adds or removes the upright bar.
  get less() {
    return lessIcon
  },
  get lightning() {
    return lightningIcon
  },
  // Slashed forms are names of their own as well. The other one is wifi-slash, whose partner is
  // wifi-high, since no plain wifi key exists.
  get 'lightning-slash'() {
    return lightningSlashIcon
  },
  get loader() {
    return loaderIcon
  },
  get lock() {
    return lockIcon
  },
  // This key and search have separate modules, so a change to one drawing leaves the other as it
  // was.
  get 'magnifying-glass'() {
    return magnifyingGlassIcon
  },
  get 'map-pin'() {
    return mapPinIcon
  },
  get medal() {
    return medalIcon
  },
  get 'money-wavy'() {
    return moneyWavyIcon
  },
  get monitor() {
    return monitorIcon
  },
  get 'near-me'() {
    return nearMeIcon
  },
  get oven() {
    return ovenIcon
  },
  // The word package is reserved in strict mode and could not name a variable here, but it is
  // allowed as a property name. The binding, packageIcon, avoids the clash.
  get package() {
    return packageIcon
  },
  get 'page-info'() {
    return pageInfoIcon
  },
  get 'paper-plane-tilt'() {
    return paperPlaneTiltIcon
  },
  get password() {
    return passwordIcon
  },
  // The object has no play key, so a play and pause button needs its other picture from elsewhere.
  get pause() {
    return pauseIcon
  },
  get 'paw-print'() {
    return pawPrintIcon
  },
  get payments() {
    return paymentsIcon
  },
  get 'pencil-simple'() {
    return pencilSimpleIcon
  },
  get percent() {
    return percentIcon
  },
  get 'photo-camera'() {
    return photoCameraIcon
  },
  get 'piggy-bank'() {
    return piggyBankIcon
  },
  get 'piggy-bank-filled'() {
    return piggyBankFilledIcon
  },
  get policy() {
    return policyIcon
  },
  get 'puzzle-piece'() {
    return puzzlePieceIcon
  },
  get 'qr-code'() {
    return qrCodeIcon
  },
  get question() {
    return questionIcon
  },
  get receipt() {
    return receiptIcon
  },
  get rewards() {
    return rewardsIcon
  },
  // There is no arrow-right key, nor arrow-left, although arrow-up and arrow-down exist. The
  // horizontal pair goes by the short names right and left.
  get right() {
    return rightIcon
  },
  get 'scan-smiley'() {
    return scanSmileyIcon
  },
  get 'seal-check'() {
    return sealCheckIcon
  },
  // Like the other filled names, it sorts directly after its plain form, seal-check.
  get 'seal-check-filled'() {
    return sealCheckFilledIcon
  },
  get search() {
    return searchIcon
  },
  get selfie() {
    return selfieIcon
  },
  get 'share-network'() {
    return shareNetworkIcon
  },
  get 'shield-check'() {
    return shieldCheckIcon
  },
  get 'shield-star'() {
    return shieldStarIcon
  },
  get 'shooting-star'() {
    return shootingStarIcon
  },
  get 'shopping-cart'() {
    return shoppingCartIcon
  },
  get 'shopping-cart-filled'() {
    return shoppingCartFilledIcon
  },
  // A JavaScript name cannot begin with a digit, so spelled-out numbers keep the binding valid:
  // sixZeroIcon parses, 60Icon would not. The key three-zero follows the same pattern.
  get 'six-zero'() {
    return sixZeroIcon
  },
  get 'sliders-horizontal'() {
    return slidersHorizontalIcon
  },
  get snowflake() {
    return snowflakeIcon
  },
  // Only the ascending form has a key; there is no sort-descending.
  get 'sort-ascending'() {
    return sortAscendingIcon
  },
  // One letter and a word away from squares-four, but a different picture: a frame with an arrow
  // leaving through its corner.
  get 'square-out'() {
    return squareOutIcon
  },
  get 'squares-four'() {
    return squaresFourIcon
  },
  get star() {
    return starIcon
  },
  get 'star-filled'() {
    return starFilledIcon
  },
  get 'star-four'() {
    return starFourIcon
  },
  // Four counts the points of the star and is not a rating: they lie at the left, right, top and
  // bottom.
  get 'star-four-filled'() {
    return starFourFilledIcon
  },
  get storefront() {
    return storefrontIcon
  },
  get success() {
    return successIcon
  },
  get 'sun-horizon'() {
    return sunHorizonIcon
  },
  get swap() {
    return swapIcon
  },
  // The single letter before the hyphen stays lower case in the binding, which gives tShirtIcon.
  get 't-shirt'() {
    return tShirtIcon
  },
  get tag() {
    return tagIcon
  },
  get 'three-zero'() {
    return threeZeroIcon
  },
  get timer() {
    return timerIcon
  },
  get 'timer-fast'() {
    return timerFastIcon
  },
  get trash() {
    return trashIcon
  },
  get trophy() {
    return trophyIcon
  },
  get truck() {
    return truckIcon
  },
  get 'unlocked-benefit'() {
    return unlockedBenefitIcon
  },
  // The counterpart of download, with the same tray and the arrow turned round.
  get upload() {
    return uploadIcon
  },
  get user() {
    return userIcon
  },
  get 'user-circle-check'() {
    return userCircleCheckIcon
  },
  get 'user-filled'() {
    return userFilledIcon
  },
  // The plural is a separate module, next to user, user-filled and user-circle-check.
  get users() {
    return usersIcon
  },
  get volleyball() {
    return volleyballIcon
  },
  get wallet() {
    return walletIcon
  },
  // The outer edge and the place of the clasp match those in wallet, so the two paths line up when
  // a caller switches between them.
  get 'wallet-filled'() {
    return walletFilledIcon
  },
  get warning() {
    return warningIcon
  },
  get watch() {
    return watchIcon
  },
  // The key counts as one word, so the binding has no capital inside it.
  get whatsapp() {
    return whatsappIcon
  },
  get 'wifi-high'() {
    return wifiHighIcon
  },
  // The object's type holds exactly the names listed here, so keyof typeof ICON_REGISTRY is their
  // union. A further icon joins it only with both an import and a getter.
  get 'wifi-slash'() {
    return wifiSlashIcon
  },
}
