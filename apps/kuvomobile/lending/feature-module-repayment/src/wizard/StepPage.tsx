import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { createContext, type ReactNode, use } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

const IsOnWall = createContext(false)

/** The wall behind a step of the repayment, under its header too. */
export function StepPage({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { ColorBackgroundBaseStrong } = useTheme()
  return (
    <IsOnWall value>
      <View style={styles.page}>
        <MorningWall ground={ColorBackgroundBaseStrong} />
        <SafeAreaView style={styles.content}>{children}</SafeAreaView>
      </View>
    </IsOnWall>
  )
}

/** Fills its place; where no host has drawn the wall yet, it stands on one of its own. */
export function RepaymentStepWizard({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return use(IsOnWall) ? <View style={styles.content}>{children}</View> : <StepPage>{children}</StepPage>
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseStrong },
  content: { flex: 1 },
}))
