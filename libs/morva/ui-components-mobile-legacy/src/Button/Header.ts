import { HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-theme'

export const Header = {
  Root: HeaderBar,
  LeftContent: HeaderSide,
  MainContent: HeaderMiddle,
  RightContent: HeaderSide,
}
