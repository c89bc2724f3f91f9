/*
 * Gathers the sections of a benefit's page, and the item that goes with them, in one object
 * without adding behaviour.
 */
import {
  ContentSection,
  ContentSectionClean,
  GradientHeaderSection,
  HeaderSection,
  InfoItemsContainer,
  StandardContainer,
} from './sections'
import { Item } from './words'

export const BenefitsDetails = {
  StandardContainer,
  Item,
  HeaderSection,
  GradientHeaderSection,
  ContentSection,
  InfoItemsContainer,
  ContentSectionClean,
}
