import { FiltersCategoriesModalContent } from './FiltersCategoriesModalContent'
import { FiltersPriceModalContent } from './FiltersPriceModalContent'
import { FiltersSourceModalContent } from './FiltersSourceModalContent'
import { GenericModalContent } from './GenericModalContent'

/** The contents of the filters' modals by kind. Groups of values look alike for now. */
export const FiltersModals = {
  Brand: GenericModalContent,
  Categories: FiltersCategoriesModalContent,
  Color: GenericModalContent,
  Default: GenericModalContent,
  Price: FiltersPriceModalContent,
  Seller: GenericModalContent,
  Size: GenericModalContent,
  Source: FiltersSourceModalContent,
}
