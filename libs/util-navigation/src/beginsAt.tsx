import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import type { ScreenLayout } from './coveredScreens'
import { useGoHome } from './leaving'
import { useKuvoNavigation } from './useKuvoNavigation'

/**
 * What a stack, or one screen, lays around itself when it shows the middle of something: any web page can name such a
 * screen in a link, and say with it what isn't so. A link then opens the beginning instead, or the home when there is
 * none. `open` lists the screens that links may open all the same, as long as what they show is there.
 */
export const beginsAt =
  (beginning?: string, open: readonly string[] = []): ScreenLayout =>
  ({ route: { name, path }, children }) => (
    <Checked link={path} isOpen={name === beginning || open.includes(name)} beginning={beginning}>
      {children}
    </Checked>
  )

interface CheckedProps {
  link?: string
  isOpen: boolean
  beginning?: string
  children: ReactElement
}

function Checked({ link, isOpen, beginning, children }: CheckedProps) {
  // Asked once for each link: what a screen needs may be used up while somebody looks at it.
  const [last, setLast] = useState({ link, isLetIn: !link || isOpen })
  if (last.link !== link) setLast({ link, isLetIn: !link || isOpen })
  return last.isLetIn ? children : <ToBeginning beginning={beginning} />
}

function ToBeginning({ beginning }: Pick<CheckedProps, 'beginning'>) {
  const navigation = useKuvoNavigation()
  const goHome = useGoHome()
  const lead = useEffectEvent(() => (beginning ? navigation.replace(beginning) : goHome()))
  useEffect(() => {
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(lead)
    return () => clearTimeout(timer)
  }, [])
  return null
}
