import { Banner } from '@kuvo/ui-kit'

interface FailureProps {
  /** What may well have happened is no failure. */
  isUnknown: boolean
  description: string
}

/** Above the button that didn't do it. */
export const Failure = ({ isUnknown, description }: FailureProps) => (
  <Banner role="alert" type={isUnknown ? 'warning' : 'danger'} avatarIcon="warning" description={description} />
)
