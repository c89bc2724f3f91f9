import { Card } from '@kuvo/ui-components'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { formatDistance } from '../distances'
import type { StoreLocation } from '../vocabulary'

interface PhysicalStoreItemProps {
  item: StoreLocation
  /** Says too how far it is, and in which city. */
  withDistance?: boolean
  onPress: (item: StoreLocation) => void
}

export function PhysicalStoreItem({ item, withDistance = false, onPress }: PhysicalStoreItemProps) {
  const styles = useStyles()
  const { name, address, distance } = item
  return (
    <Card onPress={() => onPress(item)} style={styles.card}>
      <View style={styles.niche}>
        <Icon name="storefront" size="md" color="ColorIconBaseStrong" />
      </View>
      <View style={styles.texts}>
        {withDistance && distance !== undefined && (
          <View style={styles.tag}>
            <Icon name="near-me" size="xs" color="ColorIconInvertDefault" />
            <Typography variant="CaptionSmStrong" color="ColorTextInvertDefault">
              {formatDistance(distance)}
            </Typography>
          </View>
        )}
        <Typography variant="CaptionSmStrong" color="ColorTextBaseStrong" style={styles.name}>
          {name}
        </Typography>
        <Typography variant="CaptionSmDefault">{address.shortAddress}</Typography>
        {withDistance && (
          <Typography variant="CaptionSmDefault">{`${address.region.name}, ${address.city.name}`}</Typography>
        )}
      </View>
      <Icon name="chevron-right" size="sm" color="ColorIconBaseStrong" />
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  niche: {
    width: 44,
    height: theme.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
    borderBottomLeftRadius: theme.BorderRadiusRound12,
    borderBottomRightRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
  texts: { flex: 1, gap: 2 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: theme.Spacing4,
    marginBottom: theme.Spacing4,
    paddingVertical: 2,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.BorderRadiusRound8,
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
  },
  name: { fontSize: 15, lineHeight: 20 },
}))
