import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet } from 'react-native'
import type { BannerClickPayload, BannerItem } from '../banner'
import { fillVariables } from '../fillVariables'
import { Banner } from './Banner'
import { BannerThemeProvider, useBannerTheme } from './BannerTheme'
import { Tag } from './Tag'

interface AnnouncementsBannerProps extends Omit<BannerItem, 'screenSection' | 'type'> {
  /** Its place in a list. */
  index?: number
  onClickActions?: (banner: BannerClickPayload) => void
}

/** One campaign. */
export function AnnouncementsBanner({
  tag,
  action,
  title,
  cardDescription,
  style,
  layout,
  image,
  allySlug,
  id,
  index,
  onClickActions,
  termsAndConditions,
}: AnnouncementsBannerProps) {
  const press = () =>
    onClickActions?.({
      allySlug,
      campaignId: id,
      campaignDescription: cardDescription,
      campaignTitle: title,
      campaignType: layout.type,
      redirection: action.redirection,
      position: index,
      termsAndConditions,
    })
  return (
    <BannerThemeProvider themeProps={style} type={layout.type}>
      <Banner layout={layout} image={image} onPress={onClickActions && press} tag={<Tag text={tag} />}>
        <BannerText variant="TitleLgStrong" numberOfLines={2} style={lines.title}>
          {fillVariables(title)}
        </BannerText>
        <BannerText variant="CaptionSmDefault" numberOfLines={2}>
          {fillVariables(cardDescription)}
        </BannerText>
        <BannerText variant="CaptionXsDefault" numberOfLines={1} style={lines.terms}>
          {termsAndConditions}
        </BannerText>
      </Banner>
    </BannerThemeProvider>
  )
}

const lines = StyleSheet.create({
  title: { lineHeight: 24 },
  // Lower than its letters: what hangs below them needs room.
  terms: { flexShrink: 0, lineHeight: 10, paddingBottom: 3 },
})

function BannerText({ style, children, ...rest }: TypographyProps) {
  const { layout, textAlignment } = useBannerTheme()
  if (!children) return null
  return (
    <Typography {...rest} style={[{ color: layout.color, textAlign: textAlignment }, style]}>
      {children}
    </Typography>
  )
}
