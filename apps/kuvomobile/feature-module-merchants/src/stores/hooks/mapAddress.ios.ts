import type { Position } from '../../state/geoSlice'

/** iPhones know no addresses of the kind "geo:". */
export const mapAddress = ({ latitude, longitude }: Position, label: string) =>
  `https://maps.apple.com/?ll=${latitude},${longitude}&q=${encodeURIComponent(label)}`
