import { BenefitDetailsScreen } from './details/BenefitDetailsScreen'
import { DynamicDiscountScreen } from './dynamic-discount/DynamicDiscountScreen'
import { BenefitProfileScreen } from './profile/BenefitProfileScreen'
import { SpinningWheelDetailsScreen } from './wheel/SpinningWheelDetailsScreen'
import { ZelvoDetailsScreen } from './zelvo/ZelvoDetailsScreen'

/** The pages of the benefits, each read when it is first opened. */
export const BenefitsModuleScreens = {
  get BenefitDetailsScreen() {
    return BenefitDetailsScreen
  },
  get BenefitProfileScreen() {
    return BenefitProfileScreen
  },
  get DynamicDiscountScreen() {
    return DynamicDiscountScreen
  },
  get SpinningWheelDetailsScreen() {
    return SpinningWheelDetailsScreen
  },
  get ZelvoDetailsScreen() {
    return ZelvoDetailsScreen
  },
}
