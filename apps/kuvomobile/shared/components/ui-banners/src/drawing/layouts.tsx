import { GradientBox } from '@kuvo/ui-components'
import { Icon, Image as SafeImage, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon as KitIcon } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import { View } from 'react-native'
import { BANNER_TYPE } from '../banner'
import { useBannerTheme } from './BannerTheme'

interface LayoutProps {
  uri?: string
  subUri?: string
  tag: ReactNode
  /** The texts. */
  children: ReactNode
}

function Ground({ isRow = false, children }: { isRow?: boolean; children: ReactNode }) {
  const styles = useStyles()
  const { layout } = useBannerTheme()
  return <View style={[isRow ? styles.row : styles.centred, { backgroundColor: layout.background }]}>{children}</View>
}

/** One that fails leaves a drawing. */
const Picture = ({ uri }: { uri?: string }) => (
  <SafeImage source={{ uri }} contentFit="cover" accessible={false} style={useStyles().picture} />
)

function Texts({ tag, children }: Pick<LayoutProps, 'tag' | 'children'>) {
  return (
    <View style={useStyles().texts}>
      {tag}
      {children}
    </View>
  )
}

function SingleMerchant({ uri, subUri, ...texts }: LayoutProps) {
  return (
    <Ground isRow>
      <Picture uri={uri} />
      <Texts {...texts} />
      {subUri ? <Seal uri={subUri} /> : null}
    </Ground>
  )
}

/** The merchant's logo on its picture. */
function Seal({ uri }: { uri: string }) {
  const styles = useStyles()
  const [hasFailed, reportFailure] = usePictureFailure(uri)
  if (hasFailed) {
    return (
      <View style={[styles.seal, styles.light]}>
        <KitIcon name="storefront" color="neutral" intensity="400" />
      </View>
    )
  }
  return (
    <View style={styles.seal}>
      <Image source={{ uri }} contentFit="contain" accessible={false} onError={reportFailure} style={styles.logo} />
    </View>
  )
}

function MultiMerchant({ uri, ...texts }: LayoutProps) {
  const styles = useStyles()
  return (
    <Ground isRow>
      <Picture uri={uri} />
      <Texts {...texts} />
      <View style={[styles.seal, styles.light]}>
        <Icon name="kuvo-filled" color="ColorIconPrimaryDefault" />
      </View>
    </Ground>
  )
}

function FeaturePhoto({ uri, ...texts }: LayoutProps) {
  return (
    <Ground isRow>
      <Texts {...texts} />
      {uri ? <Picture uri={uri} /> : null}
    </Ground>
  )
}

const FeatureAvatar = ({ tag, children }: LayoutProps) => (
  <Ground>
    {tag}
    {children}
  </Ground>
)

function Incentives({ children }: LayoutProps) {
  const styles = useStyles()
  const { tag } = useBannerTheme()
  return (
    <Ground>
      <View style={styles.star}>
        <KitIcon name="star-filled" size={72} rawColor={tag.background} />
        <Typography variant="ActionLgDefault" style={[styles.sale, { color: tag.color }]}>
          Sale
        </Typography>
      </View>
      {children}
      <View style={styles.corner}>
        <Icon name="kuvo-filled" color="ColorIconInvertDefault" />
      </View>
    </Ground>
  )
}

const frame = ['#5ED9D7', '#A6C8FB', '#EF766A', '#FFBB24']
const ground = ['#FFF1EF', '#FFF3DE', '#E0FFFF', '#EFF5FE']

/** Its picture is the name of an icon. */
function NewIncentives({ uri, tag, children }: LayoutProps) {
  const styles = useStyles()
  return (
    <GradientBox
      rounded={12}
      borderColors={frame}
      bgColors={ground}
      bgStart={{ x: 1, y: 0 }}
      bgEnd={{ x: 0, y: 1 }}
      style={styles.centred}
    >
      <View style={styles.pinned}>{tag}</View>
      <Icon name={uri as ComponentProps<typeof Icon>['name']} />
      {children}
    </GradientBox>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flex: 1, flexDirection: 'row' },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: theme.Spacing12, gap: theme.Spacing4 },
  // On a narrow phone the picture makes room for the words, not the words for the picture.
  picture: { width: 153, maxWidth: '42%', flexShrink: 1, height: '100%', borderRadius: theme.BorderRadiusRound8 },
  texts: {
    flexGrow: 1,
    flexBasis: 160,
    justifyContent: 'center',
    gap: theme.Spacing4,
    padding: theme.Spacing12,
  },
  seal: {
    position: 'absolute',
    top: 16,
    left: 16,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: 12,
    overflow: 'hidden',
  },
  light: { backgroundColor: theme.ColorBackgroundBaseDefault },
  logo: { width: '100%', aspectRatio: 1 },
  // Its points reach beyond its place, so that the longest words and their terms have room.
  star: { alignItems: 'center', justifyContent: 'center', marginVertical: -12 },
  sale: { position: 'absolute' },
  corner: { position: 'absolute', top: 12, right: 12 },
  pinned: { position: 'absolute', top: 12, left: 12 },
}))

export const Layout = { SingleMerchant, FeatureAvatar, MultiMerchant, FeaturePhoto, Incentives, NewIncentives }

export const BANNER_RENDER = new Map<string, ComponentType<LayoutProps>>([
  [BANNER_TYPE.MULTI_MERCHANT, MultiMerchant],
  [BANNER_TYPE.SINGLE_MERCHANT, SingleMerchant],
  [BANNER_TYPE.FEATURE_PHOTO, FeaturePhoto],
  [BANNER_TYPE.FEATURE_AVATAR, FeatureAvatar],
  [BANNER_TYPE.INCENTIVES, Incentives],
  [BANNER_TYPE.NEW_INCENTIVES, NewIncentives],
])
