/// <reference types="expo/types/metro-require" />
import { type ComponentType, lazy } from 'react'

// Every folder in here is a page, and a bundle of its own: one that doesn't compile leaves the others alone.
const pages = require.context('./gallery', true, /^\.\/[\w-]+\/index\.tsx$/, 'lazy')

export const galleries: Record<string, ComponentType> = Object.fromEntries(
  pages.keys().map((file) => [file.split('/')[1], lazy(() => pages<Promise<{ default: ComponentType }>>(file))]),
)
