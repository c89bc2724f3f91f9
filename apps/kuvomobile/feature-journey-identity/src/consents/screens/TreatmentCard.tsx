/*
 * Draws one consent as a card with a checkbox, a title and a text that holds the policy link. It
 * keeps no state of its own: a tap calls onToggle, and the tick changes when the parent passes a
 * new isAccepted.
 */
import { Checkbox, Text } from '@kuvo/ui-kit'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Trans, useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'

interface TreatmentCardProps {
  title: string
  /** Of a text that holds the link to the policy. */
  textKey: 'sas.text' | 'cf.text'
  isAccepted: boolean
  /**
   * Shared by the card and the checkbox. It takes no value, so the parent has to flip what it
   * holds.
   */
  onToggle: () => void
  onOpenPolicy: () => void
}

export function TreatmentCard({ title, textKey, isAccepted, onToggle, onOpenPolicy }: TreatmentCardProps) {
  // The prefix is the parent screen's, so 'cf.text' is looked up as
  // 'data-policy-treatment.cf.text'.
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'data-policy-treatment' })
  const styles = useStyles()
  // Trans puts the first of its components where the translation has the tag numbered 0, so each
  // language places the link itself.
  return (
    // A tap anywhere on the card counts; the box is what others hear and reach.
    <Pressable {...byTouchAlone} onPress={onToggle} style={styles.card}>
      <Checkbox value={isAccepted} onValueChange={onToggle} accessibilityLabel={title} />
      <View style={styles.words}>
        <Text.Title>{title}</Text.Title>
        <Text.Body intensity="weak">
          <Trans
            t={t}
            i18nKey={textKey}
            components={[
              <Text.Interactive
                key="policy"
                intensity="strong"
                role="link"
                onPress={onOpenPolicy}
                style={styles.link}
              />,
            ]}
          />
        </Text.Body>
      </View>
    </Pressable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    borderRadius: borderRadius.md,
    backgroundColor: colors.neutral[100],
  },
  words: { flex: 1, gap: theme.Spacing4 },
  link: { textDecorationLine: 'underline' },
}))
