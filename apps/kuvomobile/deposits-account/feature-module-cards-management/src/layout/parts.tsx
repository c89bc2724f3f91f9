import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** What a step is about, at a glance. */
export const IconBox = ({ name }: { name: IconName }) => (
  <View style={useStyles().box}>
    <Icon name={name} size={32} />
  </View>
)

interface HeadingProps {
  title: string
  children?: ReactNode
}

/** The one question or statement of a step, and what to know for it. */
export const Heading = ({ title, children }: HeadingProps) => (
  <View style={useStyles().heading}>
    <Text.Title variant="screen" role="heading">
      {title}
    </Text.Title>
    {children ? (
      <Text.Body variant="large" intensity="weak">
        {children}
      </Text.Body>
    ) : null}
  </View>
)

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  box: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[50],
  },
  heading: { gap: theme.Spacing8 },
}))
