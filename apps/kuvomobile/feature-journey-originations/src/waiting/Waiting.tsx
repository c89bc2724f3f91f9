import { OriginationContext } from '@kuvo/feature-module-originations'
import { SunriseLoader } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Header } from '../layout/Header'
import { Heading } from '../layout/Heading'
import { ScreenLayout } from '../layout/ScreenLayout'
import { useLoadingBar } from './useLoadingBar'
import { useStillLoadingModal } from './useStillLoadingModal'

interface WaitingProps {
  title: string
  description: string
}

/** The server works. Nobody has to stay for it: the application can be taken up again. */
export function Waiting({ title, description }: WaitingProps) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'waiting' })
  const { handleExit } = use(OriginationContext)
  const { progressStyle } = useLoadingBar()
  const { showStillLoadingButton, openStillLoadingModal } = useStillLoadingModal()
  const styles = useStyles()
  return (
    <ScreenLayout
      header={<Header handleExit={handleExit} />}
      footer={
        <>
          {showStillLoadingButton && (
            <Button.Secondary isFullWidth onPress={openStillLoadingModal}>
              {t('why')}
            </Button.Secondary>
          )}
          <Button.Ghost isFullWidth onPress={handleExit}>
            {t('leave')}
          </Button.Ghost>
        </>
      }
    >
      <View style={styles.body}>
        <SunriseLoader size={72} />
        <Heading title={title} description={description} />
        <View role="progressbar" aria-label={title} style={styles.track}>
          <Animated.View style={[styles.bar, progressStyle]} />
        </View>
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles(({ color, uiKit: { borderRadius, colors }, ...theme }) => ({
  body: { gap: theme.Spacing32 },
  track: {
    height: 8,
    overflow: 'hidden',
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[200],
  },
  bar: { height: 8, borderRadius: borderRadius.full, backgroundColor: color.background.interactive.default },
}))
