/*
 * Shows an onboarding as a list of pictures to swipe through, with a panel over its lower part
 * that holds the words and the controls. The provider owns the step and the pages, and the parts
 * below read them through `useOnboarding`, so they must stand inside it. A swipe changes the step
 * once it settles; a button changes it at once and then scrolls the pictures after it.
 */
import { Image, Typography } from '@kuvo/ui-components-mobile-legacy'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { KuvoV2Light, makeStyles, motion, withAlpha } from '@kuvo/ui-theme'
import { use, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, useWindowDimensions, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { ControlSlider } from './ControlSlider'
import { type OnboardingLayoutProps, OnboardingLayoutProvider, useOnboarding } from './OnboardingLayoutProvider'

/** A few pictures that introduce a product, each with its words on a panel below. */
export function OnboardingLayout(props: OnboardingLayoutProps) {
  const styles = useStyles()
  // Read from the context itself, which gives null where no provider stands above, while the
  // library's hook would throw. The paddings below therefore allow for missing insets.
  const insets = use(SafeAreaInsetsContext)
  return (
    <View style={styles.root}>
      <OnboardingLayoutProvider {...props}>
        <View style={[styles.screen, { paddingTop: insets?.top }]}>
          <StepPictures />
          <View style={[styles.panel, { paddingBottom: styles.panel.paddingTop + (insets?.bottom ?? 0) }]}>
            <StepText />
            <ControlSlider />
          </View>
        </View>
      </OnboardingLayoutProvider>
    </View>
  )
}

/**
 * The pictures are as wide as the window, the same measure that the provider uses as its page
 * width. The two must stay equal, or the list would come to rest between two pictures. The titles
 * serve as keys, so no two steps may share one.
 */
function StepPictures() {
  const styles = useStyles()
  const { width } = useWindowDimensions()
  // The list's own height, known only after its layout and 0 until then. Each picture gets it as a
  // number, because a percentage has no fixed height to refer to inside the list's content.
  const [height, setHeight] = useState(0)
  const { data, pages } = useOnboarding()
  return (
    <FlatList
      {...pages.listProps}
      {...scrollByKeyboard}
      data={data}
      keyExtractor={({ title }) => title}
      renderItem={({ item }) => (
        <View style={[styles.picture, { width, height }]}>
          <Image source={item.image} contentFit="contain" style={styles.fill} />
        </View>
      )}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.pictures}
    />
  )
}

/**
 * The step is the key of the view, so each change mounts a new one and the words fade in again.
 * The label counts from one: step 0 of three is announced with number 1 and total 3. The labels
 * come from this library's texts, while title and description go through the caller's `translate`.
 */
function StepText() {
  const { t } = useTranslation('ui-components', { keyPrefix: 'onboarding' })
  const styles = useStyles()
  const { data, translate, step } = useOnboarding()
  // Missing when `data` is empty; then the panel has no words.
  const info = data[step]
  if (!info) return null
  return (
    <Animated.View
      key={step}
      entering={FadeIn.duration(motion.duration.move)}
      aria-live="polite"
      aria-label={t('step', { number: step + 1, total: data.length })}
      style={styles.text}
    >
      <Typography variant="HeadlineSmStrong" color="ColorTextInvertDefault">
        {translate(info.title)}
      </Typography>
      <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
        {translate(info.description)}
      </Typography>
    </Animated.View>
  )
}

/**
 * The pictures take the upper 60% and the panel at least the lower 40%, so they meet exactly while
 * the words are short. The panel is positioned absolutely: when it grows, it covers the bottom of
 * the pictures and doesn't make them smaller.
 */
const useStyles = makeStyles((theme) => ({
  root: { flex: 1, backgroundColor: theme.ColorBackgroundPrimaryStrong },
  screen: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    backgroundColor: theme.ColorBackgroundPrimaryStrong,
  },
  pictures: { flexGrow: 0, width: '100%', height: '60%' },
  picture: { padding: theme.Spacing24 },
  fill: { width: '100%', height: '100%' },
  panel: {
    position: 'absolute',
    bottom: 0,
    zIndex: 2,
    width: '100%',
    // Grows on small phones, where the words need more.
    minHeight: '40%',
    justifyContent: 'space-between',
    paddingTop: theme.Spacing32,
    paddingHorizontal: theme.Spacing24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
    // Always the light theme's.
    boxShadow: `0px -30px 14px ${withAlpha(KuvoV2Light.ColorBackgroundPrimaryStrongest, 0.24)}`,
  },
  text: { gap: theme.Spacing8 },
}))
