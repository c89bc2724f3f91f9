import { SplitIoAccessor } from './SplitIoAccessor'
import { StorageStoreAccessor } from './StorageStoreAccessor'
import type { FeatureTogglesProvider, ToggleAccessor, ToggleMap } from './vocabulary'

const accessors = { SPLIT: SplitIoAccessor, STORAGE: StorageStoreAccessor }
let running: ToggleAccessor = new StorageStoreAccessor()

/** Creates the app's accessor: from now on all flags are read from it. */
export function ToggleAccessorFactory(provider: FeatureTogglesProvider, initial: ToggleMap = {}) {
  const accessor: ToggleAccessor = new accessors[provider](initial)
  running = accessor
  return { useInstance: () => accessor }
}

/** The accessor made last; before that, one without flags, so that every read answers its default. */
export const runningToggleAccessor = () => running
