import { Touchable } from '@kuvo/ui-components'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const questions = ['what', 'cost', 'repay', 'account', 'credit-line']

export function FaqModal({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.faq' })
  const styles = useStyles()
  return (
    <>
      <Modal.Content showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large" intensity="600">
            {t('description')}
          </Text.Body>
        </View>
        <View style={styles.accordion}>
          {questions.map((question, index) => (
            <Question
              key={question}
              question={t(`${question}.question`)}
              answer={t(`${question}.answer`)}
              isFirst={index === 0}
            />
          ))}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={onClose}>
          {t('close')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

function Question({ question, answer, isFirst }: { question: string; answer: string; isFirst: boolean }) {
  const [isOpen, setIsOpen] = useState(false)
  const styles = useStyles()
  return (
    <View style={!isFirst && styles.divided}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Text.Title style={styles.question}>{question}</Text.Title>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color="interactive" />
      </Touchable>
      {isOpen && (
        <Text.Body intensity="600" style={styles.answer}>
          {answer}
        </Text.Body>
      )}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  content: { flexGrow: 1, gap: theme.Spacing24 },
  header: { gap: theme.Spacing8 },
  accordion: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  divided: { borderTopWidth: 1, borderColor: colors.neutral[200] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
  },
  question: { flex: 1 },
  answer: { paddingHorizontal: theme.Spacing16, paddingBottom: theme.Spacing16 },
}))
