import type { ImageProps } from '@kuvo/ui-components-mobile-legacy'
import { createContext, type ReactNode, use, useRef, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { usePages } from '../ImageCarousel/usePages'

export interface OnboardingLayoutInfo {
  /** Keys of the caller's texts. */
  title: string
  description: string
  image: ImageProps['source']
}

export interface OnboardingLayoutProps {
  data: OnboardingLayoutInfo[]
  translate: (key: string) => string
  /** The person has seen it all. */
  action: () => void
}

interface Onboarding extends Omit<OnboardingLayoutProps, 'action'> {
  step: number
  pages: ReturnType<typeof usePages>
  /** One step back, or on; after the last one the onboarding is complete. */
  move: (by: 1 | -1) => void
}

const DOUBLE_TAP_MS = 300

const OnboardingContext = createContext<Onboarding | null>(null)

export function OnboardingLayoutProvider({
  data,
  translate,
  action,
  children,
}: OnboardingLayoutProps & { children: ReactNode }) {
  const [step, setStep] = useState(0)
  const isComplete = useRef(false)
  const pages = usePages({ pageWidth: useWindowDimensions().width, count: data.length, onSettle: setStep })

  function move(by: 1 | -1) {
    const next = step + by
    if (next < data.length) {
      setStep(next)
      pages.turnTo(next, true)
    } else if (!isComplete.current) {
      isComplete.current = true
      // The second tap of a double one still meets this screen, and not what comes in its place.
      setTimeout(action, DOUBLE_TAP_MS)
    }
  }

  return <OnboardingContext value={{ data, translate, step, pages, move }}>{children}</OnboardingContext>
}

export function useOnboarding() {
  const onboarding = use(OnboardingContext)
  if (!onboarding) throw new Error('The parts of an OnboardingLayout stand inside its provider')
  return onboarding
}
