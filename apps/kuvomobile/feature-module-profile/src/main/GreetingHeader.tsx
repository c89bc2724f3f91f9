/*
 * Heads the profile with a greeting or, for a guest, an invitation to log in or register, and puts
 * a sideways row of action cards below. `Greeting` and `Invitation` fetch their own data from
 * hooks; only the actions come from the caller. Without actions the scrolling row is left out, so
 * it takes no gap either.
 */
import { useGetLastLoginDate } from '@kuvo/shared-hooks'
import { useAuth, useEnter } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { IconName, NamedIcon } from '@kuvo/ui-icons'
import { Avatar, Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles, palette, toNonBreakingSpaces, useTheme } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import type { ProfileItem } from '../sections/types'

/** Whose profile this is, and what they come here for most. A guest finds the way to an account. */
export function GreetingHeader({ actions }: { actions: ProfileItem[] }) {
  const { isGuest } = useAuth()
  const styles = useStyles()
  return (
    <View style={styles.header}>
      {isGuest ? <Invitation /> : <Greeting />}
      {actions.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={styles.cards}
        >
          {actions.map((action) => (
            <ActionCard key={action.name} {...action} />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

/**
 * Gets by with missing data: without a first name it uses the unnamed greeting, and without a last
 * login it leaves that line out. The avatar takes the full name, or the first name if the full
 * name is null or undefined.
 */
function Greeting() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const { firstName, fullName } = useAuth()
  const { data: lastLogin } = useGetLastLoginDate()
  const styles = useStyles()
  return (
    <View style={styles.person}>
      <View style={styles.text}>
        <Text.Title variant="screen" role="heading">
          {firstName ? t('greeting', { name: firstName }) : t('greeting-unnamed')}
        </Text.Title>
        {lastLogin ? (
          <Text.Body variant="large" intensity="weak">
            {t('last-login', { date: toNonBreakingSpaces(lastLogin) })}
          </Text.Body>
        ) : null}
      </View>
      <Avatar.Initials name={fullName ?? firstName} size="md" color="neutral" />
    </View>
  )
}

/**
 * Returns a fragment, so texts and buttons become direct children of the header and are spaced by
 * its gap, just like the cards.
 */
function Invitation() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'guest' })
  const { logIn, signUp } = useEnter()
  const styles = useStyles()
  return (
    <>
      <View style={styles.text}>
        <Text.Title variant="screen" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="weak">
          {t('description')}
        </Text.Body>
      </View>
      <View style={styles.buttons}>
        <Button.Primary isFullWidth onPress={logIn}>
          {t('login')}
        </Button.Primary>
        <Button.Ghost isFullWidth onPress={signUp}>
          {t('register')}
        </Button.Ghost>
      </View>
    </>
  )
}

/**
 * Looked up by an action's `name`; one that isn't listed gets the star.
 */
const icons: Record<string, IconName> = {
  purchases: IconName.Bag,
  documents: IconName.PageInfo,
  favorites: IconName.Heart,
}

/**
 * Colours follow from the name and the login. For a user, `purchases` has the primary ground with
 * inverted icon and text, `documents` an accent ground, and others the base ground. For a guest,
 * `purchases` takes the base ground too, with the neutral icon and text.
 */
function ActionCard({ name, title, onPress }: ProfileItem) {
  const styles = useStyles()
  const theme = useTheme()
  const { isGuest } = useAuth()
  // The way to an account is a guest's one blue thing.
  const isMain = name === 'purchases' && !isGuest
  // Laid over the primary ground from `styles.card`, and only if the card isn't the main one.
  const ground = name === 'documents' ? palette.accent[100] : theme.ColorBackgroundBaseDefault
  return (
    <Touchable onPress={onPress} style={[styles.card, !isMain && { backgroundColor: ground }]}>
      <NamedIcon
        name={icons[name] ?? IconName.Star}
        size={28}
        color={isMain ? theme.ColorIconInvertDefault : theme.ColorIconBaseStrong}
      />
      <Text.Title variant="body" color={isMain ? 'contrast' : 'neutral'}>
        {title}
      </Text.Title>
    </Touchable>
  )
}

/**
 * The margins and paddings of `scroller` and `cards` are pairs that cancel out: the scroll area
 * grows by `Spacing32` above and below, while the cards stay where they were. A scroll view clips
 * its content, so without this the shadows would be cut. Change both sides of a pair together; the
 * horizontal one also has to match the padding of the page around it.
 */
const useStyles = makeStyles((theme) => ({
  header: { width: '100%', gap: theme.Spacing24 },
  person: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  text: { flexShrink: 1, gap: theme.Spacing4 },
  buttons: { gap: theme.Spacing8 },
  // The cards go up to the screen's edges, and their shadows need room.
  scroller: { marginHorizontal: -theme.Spacing24, marginVertical: -theme.Spacing32 },
  cards: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingVertical: theme.Spacing32 },
  card: {
    width: 160,
    height: 124,
    justifyContent: 'space-between',
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
    boxShadow: elevation.card,
  },
}))
