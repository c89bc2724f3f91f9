/*
 * Parses one markdown text into question sections when the module loads and shows it in several
 * layouts. The two themed screens share the same data and actions, so choosing a section or
 * opening a question in one also changes the other. The flat list gets the data without the
 * actions, and the loading and error views get neither.
 */
import { FaqScreen, groupMarkdownIntoFaqSections } from '@kuvo/shared-feature-deposits-faqs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Section } from '../Section'

const nothing = () => {}

const parsedFaq = groupMarkdownIntoFaqSections(`# Preguntas sobre tus llaves
## Tus llaves
Con una llave recibes plata de **cualquier banco**, en segundos.
### ¿Qué es una llave?
Es un dato tuyo, como tu celular o tu correo, que reemplaza tu número de cuenta. Lee [más](https://kuvo.example).
### ¿Puedo usar la misma llave en dos bancos, si tengo cuenta en los dos?
No. Cada llave lleva a **una sola cuenta**:

- la de aquí
- o la de otro banco
## Tus datos
Nadie ve tu número de cuenta.`)

export function Questions() {
  const [active, setActive] = useState(0)
  const [open, setOpen] = useState<number | null>(0)
  // An index with no section yields an empty one, so the screens have an object to read even when
  // the text has no sections.
  const activeSection = parsedFaq.sections[active] ?? { title: '', description: '', questions: [] }
  const data = { parsedFaq, activeSection, activeSectionIndex: active, expandedQuestionIndex: open }
  const actions = {
    setActiveSectionIndex: setActive,
    // Keeps at most one question open: with 0 open, pressing 0 gives null and pressing 1 gives 1.
    handleQuestionToggle: (index: number) => setOpen(index === open ? null : index),
  }
  return (
    <>
      <Section title="Preguntas por tema">
        <FaqScreen keyPrefix="faqs" data={data} actions={actions} />
      </Section>
      <Section title="Temas que se abren en otra pantalla">
        <FaqScreen keyPrefix="faqs" data={data} actions={actions} onSectionPress={nothing} />
      </Section>
      <Section title="Preguntas en una lista">
        <FaqScreen.FlatOptimal data={data} />
      </Section>
      <Section title="Preguntas que faltan">
        <FaqScreen.Loading keyPrefix="faqs" />
        <View style={styles.screen}>
          <FaqScreen.Error keyPrefix="faqs" onRetry={nothing} />
        </View>
      </Section>
    </>
  )
}

const styles = StyleSheet.create({ screen: { height: 480 } })
