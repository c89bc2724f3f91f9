import { chooseCupoV2, useAppSelector } from '@kuvo/shared-feature-lending'
import { Available } from './Available'
import { AvailableV2 } from './AvailableV2'
import { CupoCard, type CupoLook } from './CupoCard'
import { looksV2 } from './looks'

const viewOf = (look: CupoLook) =>
  function CupoView() {
    const { remainingBalance = 0, usedKuvoCupo = 0 } = useAppSelector(({ lending }) => lending.kuvoCupo)
    return <CupoCard look={look} remainingBalance={remainingBalance} usedKuvoCupo={usedKuvoCupo} />
  }

const UseCases = {
  Available,
  AvailableV2,
  LowAvailableCupo: viewOf(looksV2.LowAvailableCupo),
  FrozenByDelinquency: viewOf(looksV2.FrozenByDelinquency),
  FrozenByECM: viewOf(looksV2.FrozenByECM),
  FrozenByDruoProcessing: viewOf(looksV2.FrozenByDruoProcessing),
  NotAssigned: viewOf(looksV2.NotAssigned),
  CanceledPerUserRequest: viewOf(looksV2.CanceledPerUserRequest),
  CanceledByDelinquency: viewOf(looksV2.CanceledByDelinquency),
  CanceledByEcm: viewOf(looksV2.CanceledByEcm),
  CanceledAllLoansCanceled: viewOf(looksV2.CanceledAllLoansCanceled),
}

export function useBigCupoFactory() {
  const lending = useAppSelector(({ lending }) => lending)
  return {
    build: () => {
      const choice = chooseCupoV2(lending)
      return choice ? UseCases[choice] : null
    },
  }
}

/** The credit line on the credits screen: the number of the page while it can be used, else a card that says why not. */
export function BigCupo() {
  const UseCase = useBigCupoFactory().build()
  return UseCase && <UseCase />
}
