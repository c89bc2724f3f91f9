/*
 * Holds the four faces of the address list: loading, failed, empty, and the list itself. They keep
 * no state of their own; actions, refs and the open address come from useAddressManagement. In the
 * list, a card's three dots open the menu sheet, and asking there for a removal opens the
 * confirmation sheet.
 */
import { ConfirmSheet, EmptyState as Empty, NavigationHeader } from '@kuvo/ui-components'
import { Header, NavigationButton, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { SceneHouse } from '@kuvo/ui-icons'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View, type ViewProps } from 'react-native'
import { ErrorState as CheckoutError } from '../../../feedback/ErrorState'
import { AddressRadioCard } from './AddressRadioCard'
import { EditRemoveAddressModal } from './EditRemoveAddressModal'
import type { useAddressManagement } from './useAddressManagement'

const Line = () => <Skeleton style={useStyles().line} />

/** One address before it is there. */
export const AddressInnerBox = () => {
  // Borrows the border, padding and corners of a real card, so that the page changes little when
  // the addresses arrive.
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <Skeleton style={styles.circle} />
      <View style={styles.lines}>
        <Line />
        <Line />
        <Line />
      </View>
    </View>
  )
}

/**
 * Follows the order of the loaded page: lines for the title, a block for the add button, then two
 * cards. The close button keeps its place in the header but is disabled.
 */
function LoadingState() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management.loading' })
  const styles = useStyles()
  return (
    <View aria-busy style={styles.page}>
      <Header.Root>
        <Header.LeftContent />
        <Header.MainContent>
          <Text.Title variant="body" align="center">
            {t('header-title')}
          </Text.Title>
        </Header.MainContent>
        <Header.RightContent>
          <NavigationButton icon="close" variant="subtle" disabled />
        </Header.RightContent>
      </Header.Root>
      <View style={styles.divider} />
      <View style={styles.content}>
        <Line />
        <Line />
        <Skeleton style={styles.button} />
        <AddressInnerBox />
        <AddressInnerBox />
      </View>
    </View>
  )
}

interface ErrorStateProps extends Omit<ViewProps, 'children'> {
  /**
   * Any result will do, so a refetch that returns a promise fits without a wrapper.
   */
  refetch: () => unknown
}

function ErrorState({ refetch, ...rest }: ErrorStateProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management.error' })
  const texts = { title: t('title'), description: t('description'), ctaText: t('cta') }
  // The texts come after the caller's props, so those can't replace them.
  return <CheckoutError {...rest} {...texts} onRetry={refetch} />
}

/**
 * Derived from the hook, so a change to what it returns is checked here as well.
 */
type Management = ReturnType<typeof useAddressManagement>

/**
 * Is handed everything the hook returns but asks for just two actions, as there is nothing here to
 * choose or confirm.
 */
function EmptyState({ add, close }: Pick<Management, 'add' | 'close'>) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management.empty' })
  return (
    <View style={useStyles().page}>
      <NavigationHeader title={t('header-title')} handleClose={close} />
      <Empty
        Scene={SceneHouse}
        title={t('title')}
        description={t('description')}
        action={<Button.Primary onPress={add}>{t('cta')}</Button.Primary>}
      />
    </View>
  )
}

/**
 * Both sheets stay mounted and are opened through the refs that the hook holds. The address they
 * speak of stays set after the menu closes, which is why the confirmation can still name it.
 */
function OptimalState({ management }: { management: Management }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management.optimal' })
  const styles = useStyles()
  // Each card already carries its own selection and handlers, so it can be spread straight into
  // AddressRadioCard.
  const { cards, openAddress, hasMoreThanOneAddress } = management
  // Confirming is disabled as long as there is no chosen id, that is, when nobody has picked an
  // address and the server has none selected. In the question about removal, an address named
  // "Casa" reads "Casa, Calle 1", and one without a name just "Calle 1", since empty parts are
  // filtered out before joining.
  return (
    <View style={styles.page}>
      <NavigationHeader title={t('header-title')} handleClose={management.close} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <Button.Secondary isFullWidth onPress={management.add}>
          {t('add')}
        </Button.Secondary>
        <View role="radiogroup" aria-label={t('title')} style={styles.cards}>
          {cards.map((card) => (
            <AddressRadioCard key={card.addressId} {...card} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button.Primary
          isFullWidth
          disabled={!management.chosenId}
          isLoading={management.isConfirming}
          onPress={management.confirm}
        >
          {t('confirm')}
        </Button.Primary>
      </View>
      <BottomSheetModalComponent ref={management.menu} dismissible showBackdrop hideHeader enableDynamicSizing>
        {openAddress && (
          <EditRemoveAddressModal
            {...openAddress}
            hasMoreThanOneAddress={hasMoreThanOneAddress}
            onEditAddressPress={management.edit}
            onRemoveAddressPress={management.askToRemove}
          />
        )}
      </BottomSheetModalComponent>
      <ConfirmSheet
        ref={management.question}
        title={t('remove.title')}
        description={openAddress && [openAddress.name, openAddress.formattedStreetAddress].filter(Boolean).join(', ')}
        confirmLabel={t('remove.confirm')}
        cancelLabel={t('remove.cancel')}
        failedText={t('remove.failed')}
        onConfirm={management.removeOpen}
      />
    </View>
  )
}

/**
 * Gathered under one name, so the screen can pick a state without clashing with other components
 * called ErrorState or EmptyState.
 */
export const AddressManagementUIStates = { LoadingState, ErrorState, EmptyState, OptimalState }

/**
 * The circle's radius is half its width, which is what makes it round; the lines are 80% wide so
 * that they look like text that ends before the edge.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  divider: { height: 1, backgroundColor: theme.uiKit.colors.neutral[200] },
  content: { gap: theme.Spacing24, padding: theme.Spacing24, paddingBottom: theme.Spacing40 },
  cards: { gap: theme.Spacing12 },
  footer: { paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  box: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: 24,
  },
  circle: { width: 24, height: 24, borderRadius: 12 },
  lines: { flex: 1, gap: theme.Spacing8 },
  line: { height: 16, width: '80%' },
  button: { height: 48 },
}))
