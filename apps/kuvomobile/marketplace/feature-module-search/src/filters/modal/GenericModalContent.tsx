/*
 * Lists the values of one filter group as checkboxes, with a search field when there are more than
 * eight. The modal works on its own copy of the group: the hook marks values as selected or hidden
 * in it, and the caller gets the copy on applying. The typed text is kept here as well, for the
 * message shown when nothing matches. Both have to be cleared together on reset.
 */
import { Checkbox, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentRef, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, type TextInput, View } from 'react-native'
import type { GenericFilter } from '../values'
import {
  ButtonReset,
  ButtonSubmit,
  Container,
  ContentContainer,
  FooterContainer,
  HeaderContainer,
  ModalFilterBadge,
  SearchInput,
  Title,
  TitleContainer,
} from './parts'
import { useFiltersGenericModal } from './useFiltersGenericModal'

export interface GenericModalProps {
  /**
   * Serves as the starting point of the copy and is never changed here. Its number of values
   * decides on the search field: 8 values show none, 9 do.
   */
  filter: GenericFilter
  hideModal: () => void
  /** Gets the group with its chosen values marked. */
  onApply: (filter: GenericFilter) => void
}

/** Enough to be looked through at a glance. */
const FEW = 8

/** The values of one group; with many of them, a field to look for one. */
export function GenericModalContent({ filter, hideModal, onApply }: GenericModalProps) {
  const { t } = useTranslation('feature-module-marketplace')
  const styles = useStyles()
  // Stays null while no search field is shown, by which the hook's reset knows that there is no
  // search to undo.
  const searchInputRef = useRef<ComponentRef<typeof TextInput>>(null)
  const [text, setText] = useState('')
  // The marks of the search live in this copy too, next to the selected ones.
  const [filters, setFilters] = useState(filter)
  const modal = useFiltersGenericModal({
    hideModal,
    searchInputRef,
    filters,
    setFilters,
    // Made anew at each render, so it hands over the copy with the latest presses in it.
    onApplyCallback: () => onApply(filters),
  })
  // Values have no visibility mark until something is typed, so a missing one counts as visible.
  // Hidden values stay in the copy: one that was checked before a search is still counted in the
  // badge and still applied.
  const shown = filters.values.filter(({ isVisible = true }) => isVisible)
  return (
    <Container>
      <HeaderContainer>
        <TitleContainer>
          <Title>{filters.name}</Title>
          {modal.isAnyFilterApplied && <ModalFilterBadge>{modal.appliedFilters.length}</ModalFilterBadge>}
        </TitleContainer>
        {filter.values.length > FEW && (
          <SearchInput
            ref={searchInputRef}
            onChangeText={(typed) => {
              // Kept for the message and the reset button; the filtering itself is done by the
              // hook in the next step.
              setText(typed)
              modal.handleOnSearchInputChange(typed)
            }}
          />
        )}
      </HeaderContainer>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        <ContentContainer>
          {shown.length === 0 && (
            <View role="status">
              <Text.Title>{t('common.no-results-title', { term: text })}</Text.Title>
              <Text.Body>{t('common.no-results-description')}</Text.Body>
            </View>
          )}
          {shown.map((value) => (
            <Checkbox
              key={value.value}
              value={value.selected}
              onValueChange={() => modal.handleOnItemPress(value)}
              style={styles.row}
            >
              <Text.Body intensity="strong" style={styles.name}>
                {value.name}
              </Text.Body>
              {value.count ? <Text.Legal>{value.count}</Text.Legal> : null}
            </Checkbox>
          ))}
        </ContentContainer>
      </ScrollView>
      <FooterContainer>
        <ButtonSubmit onPress={modal.handleOnApplyPress}>{t('filters.modal.apply')}</ButtonSubmit>
        <ButtonReset
          disabled={!modal.isAnyFilterApplied && text === ''}
          onPress={() => {
            // The hook doesn't know this text. If it stayed, the reset button would remain enabled
            // with nothing left to reset.
            setText('')
            modal.handleOnResetPress()
          }}
        >
          {t('filters.modal.reset')}
        </ButtonReset>
      </FooterContainer>
    </Container>
  )
}

/**
 * The list takes the height of its rows but may shrink and scroll, which leaves room for the
 * header and the buttons.
 */
const useStyles = makeStyles((theme) => ({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 44, gap: theme.Spacing12 },
  name: { flex: 1 },
}))
