import { DeveloperPages } from '@kuvo/feature-developer'

export default DeveloperPages
