import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Some servers shout: "VALLE DEL CAUCA". What is written as names are, such as "Bogotá, D. C.", stays so. */
const quietly = (name: string) => (name === name.toUpperCase() ? name.charAt(0) + name.slice(1).toLowerCase() : name)

export function DepartmentSeparator({ departmentName }: { departmentName: string }) {
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <Typography role="heading" variant="TitleSmDefault" color="ColorTextBaseStrong">
        {quietly(departmentName)}
      </Typography>
    </View>
  )
}

export const CitySeparator = ({ cityName }: { cityName: string }) => (
  <Typography role="heading" variant="TitleMdDefault" color="ColorTextBaseStrong">
    {quietly(cityName)}
  </Typography>
)

const useStyles = makeStyles((theme) => ({
  box: {
    width: '100%',
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
}))
