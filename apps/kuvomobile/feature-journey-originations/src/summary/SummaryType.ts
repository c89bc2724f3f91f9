import { IconName } from '@kuvo/ui-kit'

export const SummaryType = { Intro: 'intro', Cupo: 'cupo', SLD: 'sld', Zuveri: 'zuveri' } as const
export type SummaryType = (typeof SummaryType)[keyof typeof SummaryType]

const rows = {
  intro: [
    ['intro.shopping', IconName.CedulaBack],
    ['intro.payment', IconName.Desk],
  ],
  cupo: [
    ['cupo.interest', IconName.CedulaBack],
    ['cupo.shopping', IconName.CedulaBack],
    ['cupo.payment', IconName.Desk],
  ],
  sld: [
    ['sld.shopping', IconName.CedulaBack],
    ['sld.payment', IconName.Desk],
  ],
  zuveri: [
    ['zuveri.shopping', IconName.CedulaBack],
    ['zuveri.payment', IconName.Desk],
  ],
} as const

type InstructionKey = (typeof rows)[SummaryType][number][0]

/** How each kind of credit is used and paid, in the words of the screen that asks. */
export const summaryInstructions = (t: (key: InstructionKey) => string, type: SummaryType) =>
  rows[type].map(([key, icon]) => ({ text: t(key), icon }))
