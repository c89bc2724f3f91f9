import { BottomSheetModalComponent, type BottomSheetModalComponentProps } from '@kuvo/ui-kit'
import { LendingDataContext, useLendingData } from './LendingDataContext'

/** A sheet stands outside its screen: the credit that is known there goes along. */
export const CreditSheet = ({ children, ...rest }: BottomSheetModalComponentProps) => (
  <BottomSheetModalComponent {...rest}>
    <LendingDataContext value={useLendingData()}>{children}</LendingDataContext>
  </BottomSheetModalComponent>
)
