import { gql } from '@kuvo/shared-bff-util-documents'

export const CRITERIA_FRAGMENT = gql(`
  fragment MarketplaceCriteria on SearchCriteria {
    filters {
      key
      value
    }
    term
  }
`)

export const STYLE_FRAGMENT = gql(`
  fragment MarketplaceStyle on LayoutStyle {
    textColor
    background {
      gradient {
        angle
        colorStops {
          color
          position
        }
      }
      image
    }
  }
`)

export const LAYOUT_SECTION_FRAGMENT = gql(`
  fragment MarketplaceLayoutSection on LayoutSection {
    id
    order
    type
    title
    subTitle
    content {
      subSections {
        id
        order
        type
        title
        subTitle
        action {
          type
          criteria {
            ...MarketplaceCriteria
          }
        }
      }
    }
    style {
      ...MarketplaceStyle
    }
  }
`)
