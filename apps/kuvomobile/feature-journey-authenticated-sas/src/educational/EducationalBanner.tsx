/*
 * Picks one explanation of a credit by the route's `state` param and shows it under a header that
 * leads back. The param is checked against the keys of `contents` before it is used, so a missing
 * or unknown name ends at the ZUVERI explanation and not at an undefined component.
 */
import { EducationalModalStates } from '@kuvo/feature-module-lending'
import { NavigationHeader } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { EducationalScreenContainer, EducationalScreenContent } from './blocks'
import { CupoEducational } from './CupoEducational'
import { FlexEducational, LongTenureZuveriEducational, ZuveriEducational } from './LargerCredit'
import { PreapprovalEducational } from './PreapprovalEducational'
import { PremiumCupoEducational } from './premium/PremiumCupoEducational'
import { PremiumZuveriEducational } from './premium/PremiumZuveriEducational'

/**
 * `Record` makes the compiler ask for a component per state, and `isState` reads these same keys,
 * so a new state is accepted from a link once it has its entry here.
 */
const contents: Record<EducationalModalStates, ComponentType> = {
  ZUVERI: ZuveriEducational,
  PRE_APPROVAL: PreapprovalEducational,
  PREMIUM_CUPO: PremiumCupoEducational,
  PREMIUM_ZUVERI: PremiumZuveriEducational,
  FLEX: FlexEducational,
  CUPO: CupoEducational,
  LONG_TENURE_ZUVERI: LongTenureZuveriEducational,
}

/** A link may name anything. */
const isState = (state = ''): state is EducationalModalStates => Object.hasOwn(contents, state)

/** Explains one credit, or the offer of one, from what the client has. */
export function EducationalBanner() {
  const { state } = useKuvoRoute<{ state?: string } | undefined>().params ?? {}
  // `Object.hasOwn` skips inherited names: a link with `state=toString` falls back to ZUVERI too.
  const shown = isState(state) ? state : EducationalModalStates.ZUVERI
  const navigation = useKuvoNavigation()
  const Content = contents[shown]
  return (
    <EducationalScreenContainer>
      <MorningWall />
      <NavigationHeader handleBack={navigation.goBack} />
      <EducationalScreenContent isFullWidth={shown === EducationalModalStates.PREMIUM_CUPO}>
        <Content />
      </EducationalScreenContent>
    </EducationalScreenContainer>
  )
}
