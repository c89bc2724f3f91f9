import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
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
    <BannerThemeProvider themeProps={style}>
      <Banner layout={layout} image={image} onPress={onClickActions && press} tag={<Tag text={tag} />}>
        <BannerText variant="TitleLgStrong" numberOfLines={2} lineHeight={24}>
          {fillVariables(title)}
        </BannerText>
        <BannerText variant="CaptionSmDefault" numberOfLines={2}>
          {fillVariables(cardDescription)}
        </BannerText>
        <BannerText variant="CaptionXsDefault" numberOfLines={1} lineHeight={10}>
          {termsAndConditions}
        </BannerText>
      </Banner>
    </BannerThemeProvider>
  )
}

function BannerText({ lineHeight, children, ...rest }: TypographyProps & { lineHeight?: number }) {
  const { layout, textAlignment } = useBannerTheme()
  if (!children) return null
  const own = lineHeight ? { lineHeight } : undefined
  return (
    <Typography {...rest} style={[{ color: layout.color, textAlign: textAlignment }, own]}>
      {children}
    </Typography>
  )
}
