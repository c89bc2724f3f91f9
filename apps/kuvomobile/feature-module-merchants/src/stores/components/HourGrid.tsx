import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { StoreLocation } from '../vocabulary'

/** Days and hours as the server words them. */
export function HourGrid({ hoursData }: { hoursData: NonNullable<StoreLocation['schedule']> }) {
  const styles = useStyles()
  return hoursData.map(({ day, openingTime, closingTime }, place) => (
    <View key={`${place}${day}`} accessible style={styles.row}>
      <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
        {day}
      </Typography>
      <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
        {`${openingTime} - ${closingTime}`}
      </Typography>
    </View>
  ))
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', flexWrap: 'wrap', columnGap: theme.Spacing16 },
}))
