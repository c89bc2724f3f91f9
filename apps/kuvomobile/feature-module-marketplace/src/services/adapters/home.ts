/*
 * Fetches the layouts and recommendation sections of the marketplace home and of landing pages.
 * Each call sends its query, passes the pending answer through flawless and unwraps the one field
 * it asked for, all inside reported, which gets the operation's name. Data with an error beside it
 * is therefore refused here, never returned in part.
 */
import type {
  GetComprarTabLayoutInput,
  GetLandingPageLayoutInput,
  GetRecommendationSectionsInput,
} from '@kuvo/shared-bff-util-documents'
import {
  GET_LANDING_PAGE_LAYOUT,
  GET_LANDING_PAGE_RECOMMENDATION_SECTIONS,
  GET_MARKETPLACE_HOME_LAYOUT,
  GET_RECOMMENDATION_SECTIONS,
} from '../gql-operations/queries/home'
import { reported } from '../reported'
import { flawless, sendQuery } from '../send'
import type { WithClient } from '../types'

/**
 * Without an input the variables hold only an undefined key, which is lost in JSON, so the server
 * gets {}.
 */
export const getMarketplaceHomeLayout = ({ gqlClient, input }: WithClient<{ input?: GetComprarTabLayoutInput }>) =>
  reported(
    async () => {
      // Not awaited here: flawless takes the promise itself, so that it can catch a rejection.
      const answer = sendQuery(gqlClient, GET_MARKETPLACE_HOME_LAYOUT, { variables: { input }, isStrict: true })
      const failure = 'Error in fetching Marketplace Home Layout - getMarketplaceHomeLayout'
      return (await flawless(answer, failure)).getComprarTabLayout
    },
    { operation: 'getMarketplaceHomeLayout' },
  )

export const getLandingPageLayout = ({ gqlClient, input }: WithClient<{ input: GetLandingPageLayoutInput }>) =>
  reported(
    async () => {
      // Not strict, so errors arrive beside the data instead of rejecting. The outcome is the
      // same, as flawless throws on either.
      const answer = sendQuery(gqlClient, GET_LANDING_PAGE_LAYOUT, { variables: { input } })
      return (await flawless(answer, 'Error fetching Landing Page Layout - getLandingPageLayout')).getLandingPageLayout
    },
    { operation: 'getLandingPageLayout' },
  )

type Sections = WithClient<{ input: GetRecommendationSectionsInput }>

export const getRecommendationSections = ({ gqlClient, input }: Sections) =>
  reported(
    async () => {
      const answer = sendQuery(gqlClient, GET_RECOMMENDATION_SECTIONS, { variables: { input }, isStrict: true })
      // Used only when there is no data or the error has no message; otherwise the server's own
      // message is kept.
      const failure = 'Error in fetching Recommendation Sections - getRecommendationSections'
      return (await flawless(answer, failure)).getRecommendationSections
    },
    { operation: 'getRecommendationSections' },
  )

/**
 * The field read below is named differently from the operation: getLandingPageRecommendations,
 * without Sections.
 */
export const getLandingPageRecommendationSections = ({ gqlClient, input }: Sections) =>
  reported(
    async () => {
      const options = { variables: { input }, isStrict: true }
      const answer = sendQuery(gqlClient, GET_LANDING_PAGE_RECOMMENDATION_SECTIONS, options)
      const failure = 'Error in fetching Landing Page Recommendation Sections - getLandingPageRecommendationSections'
      return (await flawless(answer, failure)).getLandingPageRecommendations
    },
    { operation: 'getLandingPageRecommendationSections' },
  )
