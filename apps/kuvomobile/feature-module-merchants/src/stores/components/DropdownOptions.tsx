import { Touchable } from '@kuvo/ui-components'
import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface DropdownOptionsProps {
  id?: string
  openModal: boolean
  options: string[]
  title?: string
  /** Its place in the list; -1 for none. */
  selectedOption: number
  selectedOptionLabel: string
  onChangeOption: (option: string, position: number) => void
  onClose: () => void
  closeLabel?: string
}

export function DropdownOptions({
  id,
  openModal,
  options,
  title,
  selectedOption,
  selectedOptionLabel,
  onChangeOption,
  onClose,
  closeLabel,
}: DropdownOptionsProps) {
  const { t } = useTranslation('feature-module-merchants')
  const styles = useStyles()
  return (
    <Modal.Root id={id} visible={openModal} animationType="slide" mode="bottom" onCancel={onClose}>
      <Modal.Header>
        <Typography role="heading" variant="TitleMdDefault" color="ColorTextBaseStrong">
          {title}
        </Typography>
      </Modal.Header>
      <Modal.Content contentContainerStyle={styles.list}>
        {options.map((option, position) => {
          const isSelected = position === selectedOption || option === selectedOptionLabel
          return (
            <Touchable
              key={`${position}${option}`}
              aria-selected={isSelected}
              onPress={() => onChangeOption(option, position)}
              style={styles.row}
            >
              {isSelected && <View style={styles.bar} />}
              <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
                {option}
              </Typography>
            </Touchable>
          )
        })}
      </Modal.Content>
      <Modal.Footer>
        <Touchable onPress={onClose} style={styles.close}>
          <Typography variant="ActionMdDefault" color="ColorTextPrimaryDefault">
            {closeLabel ?? t('close')}
          </Typography>
        </Touchable>
      </Modal.Footer>
    </Modal.Root>
  )
}

const useStyles = makeStyles((theme) => ({
  list: { gap: 0 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: theme.Size48, gap: theme.Spacing12 },
  bar: {
    width: theme.Spacing4,
    height: theme.Size24,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundPrimaryDefault,
  },
  close: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: theme.Spacing16 },
}))
