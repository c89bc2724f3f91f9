/*
 * Stacks the head of a benefit's page: the children first, then the caption, then the title. An
 * empty text is left out whole, so it takes up no gap in the section.
 */
import type { ReactNode } from 'react'
import { HeaderSection } from './sections'
import { Caption, Title } from './words'

interface StandardHeaderFragmentProps {
  title?: string
  caption?: string
  children?: ReactNode
}

export const StandardHeaderFragment = ({ title, caption, children }: StandardHeaderFragmentProps) => (
  <HeaderSection>
    {children}
    {caption ? <Caption>{caption}</Caption> : null}
    {title ? <Title>{title}</Title> : null}
  </HeaderSection>
)
