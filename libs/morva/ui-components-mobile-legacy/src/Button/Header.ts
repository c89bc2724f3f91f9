import { HeaderBar, HeaderMiddle, HeaderSide } from '@kuvo/ui-primitives'

export const Header = {
  Root: HeaderBar,
  LeftContent: HeaderSide,
  MainContent: HeaderMiddle,
  RightContent: HeaderSide,
}
