import { ICON_REGISTRY, IconName } from '@kuvo/ui-icons'

/** ".../chips/baby-carriage.svg" names our icon of that name, if there is one. */
export function mapIconUrlToIconName(url?: string | null): string {
  const name = /([\w-]+)(?:\.\w+)?(?:[?#].*)?$/.exec(url ?? '')?.[1]?.replaceAll('_', '-') ?? ''
  return Object.hasOwn(ICON_REGISTRY, name) ? name : IconName.Tag
}
