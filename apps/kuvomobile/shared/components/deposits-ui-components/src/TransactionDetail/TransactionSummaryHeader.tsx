/*
 * Stacks an avatar, a title, an amount and, if there is something to add, a banner. The avatar
 * reads from context whether it stands on a result's horizon and then draws a ring around itself,
 * so this header needs no prop for it.
 */
import { type AvatarColor, Banner, type BannerType, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StatusAvatar } from '../TransactionFeedback/StatusAvatar'

interface TransactionSummaryHeaderProps {
  avatarIcon?: ReactElement
  avatarColor?: AvatarColor
  title: string
  /** Ready to read: “$ 148.650”. */
  amount: string
  /**
   * Null, absent or empty, it leaves out the whole banner.
   */
  statusDetail?: string | null
  /**
   * Has an effect only together with `statusDetail`.
   */
  tagType?: BannerType
}

/** How a movement went: the head of its detail and of its result. */
export function TransactionSummaryHeader({
  avatarIcon,
  avatarColor = 'primary',
  title,
  amount,
  statusDetail,
  tagType,
}: TransactionSummaryHeaderProps) {
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <StatusAvatar color={avatarColor} icon={avatarIcon} />
      <View style={styles.texts}>
        <Text.Title variant="screen" intensity="weak">
          {title}
        </Text.Title>
        <Text.Title variant="screen">{amount}</Text.Title>
      </View>
      {statusDetail ? <Banner type={tagType} title={statusDetail} /> : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  header: { gap: spacing[4], marginBottom: spacing[6] },
  texts: { gap: spacing[2] },
}))
