import { CustomBottomSheetModal, Touchable, useToastsAbove } from '@kuvo/ui-components'
import { Divider } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Choice } from '../choices/choicesOf'
import { Missing } from '../choices/Missing'
import { ColorsListSection } from './ColorsListSection'
import { Header } from './Header'
import { MARKETPLACE_MODALS } from './MARKETPLACE_MODALS'
import { PriceSection } from './PriceSection'
import type { ProductDetailsModalValue } from './ProductDetailsModalContext'
import { SizesListSection } from './SizesListSection'
import { useProductDetailsModal } from './useProductDetailsModal'

/** The air below a sheet's content. */
const SHEET_END = 24

/** Adds a product to the cart from above its list. It shows itself when it is given a product. */
export function ProductDetailsModal(props: ProductDetailsModalValue) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details-modal' })
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const ownRef = useRef(null)
  const modal = useProductDetailsModal(props)
  const { choices, item, asked } = modal
  const offer = item?.seller?.offer
  // What couldn't be added is tried again from here.
  const keepClear = useToastsAbove({
    isShown: props.product !== null,
    beneath: useSafeAreaInsets().bottom + SHEET_END,
  })
  return (
    <CustomBottomSheetModal
      id={MARKETPLACE_MODALS.quickAddToCart}
      ref={props.modalRef ?? ownRef}
      dismissible
      // The choices scroll where there are many.
      enableContentPanningGesture={false}
      onDismiss={modal.handleDismiss}
    >
      <Header completeName={modal.completeName} handleCloseModal={modal.handleCloseModal} />
      <ScrollView style={{ maxHeight: height * 0.55 }} contentContainerStyle={styles.sections}>
        <PriceSection {...offer} />
        {choices.map((choice) => [
          <Divider key={`${choice.label}-rule`} />,
          choice.isColour ? (
            <ColorsListSection
              key={choice.label}
              colors={coloursOf(choice)}
              selectedColor={choice.selected}
              onSelectColor={(value) => modal.pick(choice.label, value)}
            />
          ) : (
            <SizesListSection
              key={choice.label}
              choice={choice}
              onSelect={(value) => modal.pick(choice.label, value)}
              sizeGuide={modal.sizeGuide}
            />
          ),
        ])}
      </ScrollView>
      <Missing label={asked} />
      <View onLayout={keepClear}>
        <Button.Primary
          isFullWidth
          isLoading={modal.isAdding}
          disabled={!modal.canBeAdded}
          onPress={() => void modal.handleAddToCart()}
          style={styles.button}
        >
          {t(item?.stock === 0 ? 'sold-out' : 'add-to-cart')}
        </Button.Primary>
        <Touchable role="link" onPress={modal.handleDetailsPress} style={styles.details}>
          <Text.Title variant="body" color="interactive" style={styles.link}>
            {t('details')}
          </Text.Title>
        </Touchable>
      </View>
    </CustomBottomSheetModal>
  )
}

const coloursOf = ({ label, values }: Choice<{ images: { url?: string | null }[] }>) =>
  values.map(({ value, item }) => ({ name: value, label, image: item.images[0]?.url ?? '' }))

const useStyles = makeStyles((theme) => ({
  sections: { gap: theme.Spacing24, paddingVertical: theme.Spacing16 },
  button: { marginTop: theme.Spacing16 },
  details: { alignSelf: 'center', marginTop: theme.Spacing24 },
  link: { textDecorationLine: 'underline' },
}))
