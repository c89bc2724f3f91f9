import { useContext } from 'react'
import { InfoButton } from '../widgets/InfoButton'
import { LendingModal } from './LendingModal'
import { LendingModalContext } from './LendingModalContext'

/** The dialog stands above all screens, so the card's figures travel with its content. */
export function InfoIcon({ onOpen }: { onOpen?: () => void }) {
  const figures = useContext(LendingModalContext)
  return (
    <InfoButton
      onOpen={onOpen}
      content={(onCloseModal) => (
        <LendingModalContext value={figures}>
          <LendingModal onCloseModal={onCloseModal} />
        </LendingModalContext>
      )}
    />
  )
}
