import { Banner } from '@kuvo/ui-kit'

interface ProblemsProps {
  /** Why what was chosen didn't go through. */
  failure?: string | false
  /** The server took it, and asks again. */
  askedAgain?: string | false
}

/** What somebody has to know before they press again. */
export const StepProblems = ({ failure, askedAgain }: ProblemsProps) => (
  <>
    {failure && <Banner role="alert" type="danger" avatarIcon="warning" description={failure} />}
    {askedAgain && <Banner role="alert" type="warning" avatarIcon="warning" description={askedAgain} />}
  </>
)
