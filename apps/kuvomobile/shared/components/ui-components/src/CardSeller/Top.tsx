import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { Touchable } from '../Touchable/Touchable'
import { Laurels } from './Laurels'
import { ModalSellerTop } from './ModalSellerTop'

interface TopProps {
  /** “transparent” for a coloured or dark ground. */
  variant?: 'default' | 'transparent'
  /** Hears the press; the explanation opens either way. */
  onPress?: () => void
}

export function Top({ variant = 'default', onPress }: TopProps) {
  const styles = useStyles()
  const [isOpen, setIsOpen] = useState(false)
  const isTransparent = variant === 'transparent'
  return (
    <>
      <Touchable
        testID="card-seller-top-container"
        onPress={() => {
          onPress?.()
          setIsOpen(true)
        }}
        style={isTransparent ? styles.row : styles.strip}
      >
        <Laurels color={isTransparent ? 'contrast' : 'info'} />
        <Icon name="info" size={16} color={isTransparent ? 'contrast' : 'neutral'} />
      </Touchable>
      <ModalSellerTop testID="card-seller-top-modal" isVisible={isOpen} onPress={() => setIsOpen(false)} />
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing[8] },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: theme.spacing[16],
    marginHorizontal: theme.spacing[16],
    paddingHorizontal: theme.spacing[16],
    borderWidth: 1,
    borderColor: '#a5ddee',
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.info.weaker,
  },
}))
