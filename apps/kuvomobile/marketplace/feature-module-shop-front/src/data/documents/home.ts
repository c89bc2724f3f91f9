import { gql } from '@kuvo/shared-bff-util-documents'

export {
  GET_LANDING_PAGE_RECOMMENDATION_SECTIONS,
  GET_RECOMMENDATION_SECTIONS,
  RECOMMENDATION_SECTIONS_FIELDS_FRAGMENT,
} from '@kuvo/shared-hooks'
export { CRITERIA_FRAGMENT, LAYOUT_SECTION_FRAGMENT, STYLE_FRAGMENT } from '../fragments/layout'

export const GET_MARKETPLACE_HOME_LAYOUT = gql(`
  query getComprarTabLayout($input: GetComprarTabLayoutInput) {
    getComprarTabLayout(getComprarTabLayoutInput: $input) {
      seasonalHero {
        action {
          type
          criteria {
            ...MarketplaceCriteria
          }
        }
        startDate
        endDate
        displayCountdown
        countdown {
          title
          style {
            backgroundColor
            textColor
            titleColor
          }
        }
        title
        subTitle
        style {
          ...MarketplaceStyle
        }
      }
      shortCuts {
        name
        icon
        iconUrl
        action
        criteria {
          ...MarketplaceCriteria
        }
        landingPageId
      }
      sections {
        ...MarketplaceLayoutSection
      }
    }
  }
`)

export const GET_LANDING_PAGE_LAYOUT = gql(`
  query GetLandingPageLayout($input: GetLandingPageLayoutInput!) {
    getLandingPageLayout(input: $input) {
      id
      title
      subTitle
      style {
        ...MarketplaceStyle
      }
      sections {
        ...MarketplaceLayoutSection
      }
    }
  }
`)
