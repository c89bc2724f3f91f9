import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { BankSelector, DocumentInput, EmailInput, UserTypeSelector } from './fields'

/** A label above its field, four times; the e-mail has a line below, too. */
function Loading() {
  const styles = useStyles()
  const field = (
    <View style={styles.field}>
      <Skeleton style={styles.label} />
      <Skeleton style={styles.input} />
    </View>
  )
  return (
    <View aria-busy style={styles.fields}>
      {field}
      {field}
      <View style={styles.field}>
        <Skeleton style={styles.line} />
        <Skeleton style={styles.label} />
      </View>
      {field}
      {field}
    </View>
  )
}

const Optimal = () => (
  <View style={useStyles().fields}>
    <BankSelector />
    <EmailInput />
    <UserTypeSelector />
    <DocumentInput />
  </View>
)

export const UiStates = { Loading, Optimal }

const useStyles = makeStyles(({ spacing }) => ({
  fields: { gap: spacing[24] },
  field: { gap: spacing[8] },
  label: { width: '40%', height: spacing[12] },
  line: { width: '100%', height: spacing[12] },
  input: { width: '100%', height: spacing[56] },
}))
