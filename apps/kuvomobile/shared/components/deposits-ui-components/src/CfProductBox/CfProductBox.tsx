import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import { FogafinLogo, SFCLogo } from '../marks/logos'

interface CfProductBoxProps extends Omit<TouchableProps, 'onPress'> {
  handlePress: () => void
  /** It holds a button that does the same: keyboards and screen readers go there alone. */
  hasButton?: boolean
}

/** The box in which a product of the financing company is offered, with the marks of who watches over it. */
export function CfProductBox({ handlePress, hasButton = false, style, children, ...rest }: CfProductBoxProps) {
  const styles = useStyles()
  return (
    <Touchable {...(hasButton && byTouchAlone)} {...rest} onPress={handlePress} style={[styles.box, style]}>
      <SFCLogo style={styles.regulator} />
      <FogafinLogo style={styles.insurer} />
      {children}
    </Touchable>
  )
}

const useStyles = makeStyles(({ spacing, border, color }) => ({
  box: {
    width: '100%',
    minHeight: 150,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[48],
    borderWidth: spacing[4],
    borderRadius: border.radius.round[12],
    borderColor: color.background.neutral.weakest,
    backgroundColor: color.background.interactive.weaker,
    boxShadow: `0px 0px ${border.radius.round[8]}px ${withAlpha(color.background.contrast.strongest, 0.1)}`,
  },
  regulator: {
    position: 'absolute',
    left: 0,
    bottom: -spacing[12],
    width: '32%',
    aspectRatio: 190 / 36,
    transformOrigin: 'top left',
    transform: [{ rotate: '270deg' }],
  },
  insurer: { position: 'absolute', top: -8, right: spacing[12], width: '20%', aspectRatio: 150 / 36 },
}))
