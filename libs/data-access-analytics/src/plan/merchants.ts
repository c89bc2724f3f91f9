/*
 * Declares the merchant events; none prescribes properties, so arguments are optional.
 */
import { event } from './event'

export const merchantEvents = {
  selectCategory: event(),
  selectSubcategory: event(),
  selectSeeAllSubcat: event(),
  selectGeolocationActivation: event(),
  selectGetStoreDirections: event(),
}
