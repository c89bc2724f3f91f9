/*
 * Fills the screen with a centred loader, both while the enrolment is checked and while somebody
 * who gave up is being led away.
 */
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Loader } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'

export function EnrollmentLoading() {
  return (
    <AuthLayoutStyles.Container>
      <View testID="enrollment-loading" style={styles.loading}>
        <Loader />
      </View>
    </AuthLayoutStyles.Container>
  )
}

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
