import { afterFirstScreen } from '@kuvo/utils'
import { useEffect, useState } from 'react'
import type { Carousel, CarouselProps } from './views/Carousel'
import { nowhere } from './views/carouselPlace'
import { StillCarousel } from './views/StillCarousel'

let Moving: typeof Carousel | undefined
const readViews = () => import('./views/Carousel')

/** Stands at once, and starts to move when what moves it has been read: nobody waits for that to log in. */
export function StartCarousel(props: CarouselProps) {
  const [canMove, setCanMove] = useState(Moving !== undefined)
  const [place, setPlace] = useState(nowhere)
  // What a finger is on stays: its swipe would end nowhere.
  const [isHeld, setHeld] = useState(false)

  useEffect(() => {
    if (canMove) return
    let isCurrent = true
    afterFirstScreen()
      .then(readViews)
      .then((views) => {
        Moving = views.Carousel
        if (isCurrent) setCanMove(true)
      })
      // It stays as it is.
      .catch(() => {})
    return () => {
      isCurrent = false
    }
  }, [canMove])

  if (canMove && Moving && !isHeld) return <Moving {...props} first={place} />
  return (
    <StillCarousel
      {...props}
      place={place}
      onPlace={(change) => setPlace((known) => ({ ...known, ...change }))}
      onHold={setHeld}
    />
  )
}
