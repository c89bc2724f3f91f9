import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useBannerTheme } from './BannerTheme'

export function Tag({ text }: { text?: string }) {
  const styles = useStyles()
  const { tag } = useBannerTheme()
  if (!text) return null
  return (
    <View style={[styles.tag, { backgroundColor: tag.background }]}>
      <Typography variant="CaptionSmStrong" numberOfLines={1} style={{ color: tag.color }}>
        {text}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: theme.Spacing2,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.Spacing4,
  },
}))
