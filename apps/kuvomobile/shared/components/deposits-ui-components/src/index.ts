// One line for each thing others may use, sorted by file.

export { AccountCardLine, type AvailableCardProps, ProductTypeLabel } from './AccountCardLine/AccountCardLine'
export { StatusTag } from './AccountCardLine/StatusTag'
export {
  AnimatedButtonDescription,
  AnimatedButtonDescriptionVariantType,
  ButtonDescriptionVariants,
} from './AnimatedButtonDescription/AnimatedButtonDescription'
export { type AnimatedStep, useAnimatedSteps } from './AnimatedSteps/useAnimatedSteps'
export { type Bank, BankSelect } from './BankSelect/BankSelect'
export { BarChart } from './BarChart/BarChart'
export type { Bar } from './BarChart/Bars'
export { CashFlowLayout } from './CashFlowLayout/CashFlowLayout'
export { CfProductBox } from './CfProductBox/CfProductBox'
export { ConfirmationItem } from './ConfirmationList/ConfirmationItem'
export { ConfirmationList, type SummaryGroup } from './ConfirmationList/ConfirmationList'
export { Currency } from './Currency/Currency'
export { CurrencyV2 } from './Currency/CurrencyV2'
export type { FormattedAmount } from './Currency/formatted'
export { getDecimalsStyle } from './Currency/getDecimalsStyle'
export { CurrencyInput, CurrencyInput as CurrencyInputV2 } from './CurrencyInput/CurrencyInput'
export { DetailsList } from './DetailsList/DetailsList'
export { ExitQuestion } from './ExitQuestion/ExitQuestion'
export { FeatureItem } from './FeatureItem/FeatureItem'
export { IframeWebView } from './IframeWebView/IframeWebView'
export { InfoBanner } from './InfoBanner/InfoBanner'
export { KeyboardStickyLayout } from './KeyboardStickyLayout/KeyboardStickyLayout'
export { Loading } from './Loading/Loading'
export { LoadingGradient } from './Loading/LoadingGradient'
export { getMarkedBodyStyles, MarkdownRenderer } from './MarkdownRenderer/MarkdownRenderer'
export { Message } from './Message/Message'
export {
  METHOD_STATUS,
  MethodAvailabilityStatuses,
  MethodsStatuses,
} from './MethodsStatuses/MethodsStatuses'
export { BankImages } from './marks/BankImages'
export { BreBLogo } from './marks/BreBLogo'
export { BrandCardIcon, CardBrandLogo } from './marks/CardBrandLogo'
export { CardBrands } from './marks/CardBrands'
export { FogafinLogo, SFCLogo } from './marks/logos'
export { BankIconImage, BreBMiniLogoImage, PSEMiniLogoImage } from './marks/methodImages'
export { NavigationButton } from './NavigationButton/NavigationButton'
export { Option } from './Option/Option'
export { ScreenStatus } from './ScreenStatus/ScreenStatus'
export { SuccessToast } from './ScreenStatus/SuccessToast'
export { StickyHeaderWrapper } from './StickyHeader/StickyHeaderWrapper'
export { useStickyHeader } from './StickyHeader/useStickyHeader'
export { SwipeButton } from './SwipeButton/SwipeButton'
export { TransactionDetail } from './TransactionDetail/TransactionDetail'
export { type TransactionSection, TransactionSections } from './TransactionDetail/TransactionSections'
export { TransactionSummaryHeader } from './TransactionDetail/TransactionSummaryHeader'
export { TransactionFeedback } from './TransactionFeedback/TransactionFeedback'
