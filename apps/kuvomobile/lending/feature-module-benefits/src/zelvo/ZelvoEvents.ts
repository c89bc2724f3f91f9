/** What the session's record is told of the promotion. The purchase that uses the discount tells of that itself. */
export const ZELVO_EVENTS = {
  ELIGIBLE_VIEWED: 'ZV_DETAIL_VIEWED_ELIGIBLE',
  GRANTED_VIEWED: 'ZV_DETAIL_VIEWED_GRANTED',
  REDEEMED_VIEWED: 'ZV_DETAIL_VIEWED_REDEEMED',
  CARD_VIEWED: 'ZV_CARD_VIEWED',
  CARD_TAPPED: 'ZV_CARD_TAPPED',
  BENEFIT_REDEEMED: 'ZV_BENEFIT_REDEEMED',
} as const
