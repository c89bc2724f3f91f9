import { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Variants } from './Variants'

interface HomeFcCardProps {
  /** Ready to read. */
  savingsBalance?: string
  /** Absent while nobody knows. */
  status?: DepositsAccountStage
  onPress: () => void
}

/** The savings account on a home: what is available, or how far its opening is. It is as high as what stands beside it. */
export const HomeFcCard = (props: HomeFcCardProps) => (
  <View style={useStyles().container}>
    <HomeFcCardContent {...props} />
  </View>
)

function HomeFcCardContent({ savingsBalance, status, onPress }: HomeFcCardProps) {
  if (!status) return <Variants.Loading />
  if (status === DepositsAccountStage.Error) return <Variants.ErrorAccount onPress={onPress} />
  if (status !== DepositsAccountStage.Active || !savingsBalance) {
    return <Variants.CreateAccount status={status} onPress={onPress} />
  }
  return <Variants.ActiveAccount savingsBalance={savingsBalance} onPress={onPress} />
}

const useStyles = makeStyles(() => ({ container: { width: '100%', flexGrow: 1, minHeight: 176 } }))
