import { DeveloperPages } from '@kuvo/feature-developer'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useJourney } from '../journeys/useJourney'
import { ShellGallery } from './ShellGallery'

const moreGalleries = { shell: ShellGallery }

/** In a browser at /developer, where no journey runs. */
export function DeveloperSite() {
  return (
    <DeveloperPages
      page={location.pathname.split('/')[2]}
      onOpenPage={(page) => location.assign(`/developer/${page}`)}
      journey={useJourney()}
      moreGalleries={moreGalleries}
    />
  )
}

/** Inside the app. */
export function DeveloperScreen() {
  const navigation = useKuvoNavigation()
  const { name, params } = useKuvoRoute<{ page?: string; screen?: string } | undefined>()
  return (
    <DeveloperPages
      // A journey that was started here comes back to its page as to a screen.
      page={params?.page ?? params?.screen}
      onOpenPage={(page) => navigation.push(name, { page })}
      onClose={navigation.goBack}
      journey={useJourney()}
      moreGalleries={moreGalleries}
    />
  )
}
