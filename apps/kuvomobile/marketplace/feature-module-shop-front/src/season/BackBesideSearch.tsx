import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { type ComponentProps, use } from 'react'
import { SeasonBandContext } from './SeasonBandContext'

type BackBesideSearchProps = Pick<ComponentProps<typeof NavigationButton>, 'aria-label' | 'onPress' | 'style'>

/** The way back. A season's band may have any colour, so there it brings a ground of its own, as the field does. */
export function BackBesideSearch(props: BackBesideSearchProps) {
  const look = use(SeasonBandContext) ? ({ variant: 'filled', colorScheme: 'white' } as const) : {}
  return <NavigationButton icon="left" {...look} {...props} />
}
