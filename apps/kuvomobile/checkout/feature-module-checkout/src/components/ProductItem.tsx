import { Touchable } from '@kuvo/ui-components'
import { Image as Picture } from '@kuvo/ui-components-mobile-legacy'
import { IconName } from '@kuvo/ui-icons'
import { Button, type ButtonProps, Icon, Loader, Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'

const Root = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().root, style]} />

interface ImageProps extends Omit<ComponentProps<typeof Picture>, 'source'> {
  source?: string | null
}

/** Stands in a small arch; what can't be had any more fades. */
const Image = ({ source, style, ...rest }: ImageProps) => (
  <Picture source={source ? { uri: source } : null} {...rest} style={[useStyles().image, style]} />
)

const Name = (props: TextProps) => <Text.Title variant="group" numberOfLines={2} {...props} />
const Price = (props: TextProps) => <Text.Title variant="group" numberOfLines={1} {...props} />
const Label = (props: TextProps) => <Text.Legal numberOfLines={1} {...props} />
const PriceStriked = ({ style, ...rest }: TextProps) => (
  <Text.Legal numberOfLines={1} {...rest} style={[{ textDecorationLine: 'line-through' }, style]} />
)

interface DeleteButtonProps extends Omit<ButtonProps, 'children'> {
  /** Lower, and no wider than its label. */
  isCompact?: boolean
}

function DeleteButton({ isCompact = false, style, ...rest }: DeleteButtonProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.product-item' })
  const styles = useStyles()
  return (
    <Button.Secondary
      size="sm"
      isFullWidth={!isCompact}
      iconLeft={<Icon name={IconName.Trash} color="interactive" size={16} />}
      {...rest}
      style={[isCompact ? styles.lowButton : styles.button, style]}
    >
      {t('delete')}
    </Button.Secondary>
  )
}

interface CounterProps extends ViewProps {
  quantity?: number
  onDecreaseQuantity?: () => void
  onIncreaseQuantity?: () => void
  onDeleteItem?: () => void
  isDeleteDisabled?: boolean
  isDecreaseDisabled?: boolean
  isIncreaseDisabled?: boolean
  /** Fewer are wanted, or none, and the answer is still on its way. */
  isLoadingDecrease?: boolean
  isLoadingIncrease?: boolean
}

function Counter({
  quantity = 0,
  onDecreaseQuantity,
  onIncreaseQuantity,
  onDeleteItem,
  isDeleteDisabled = false,
  isDecreaseDisabled = false,
  isIncreaseDisabled = false,
  isLoadingDecrease = false,
  isLoadingIncrease = false,
  style,
  ...rest
}: CounterProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.product-item' })
  const isLoading = isLoadingDecrease || isLoadingIncrease
  return (
    <View role="group" {...rest} style={[useStyles().counter, style]}>
      {quantity <= 1 ? (
        <CounterButton
          name={IconName.Trash}
          label={t('delete')}
          testID="test-trash-btn"
          isLoading={isLoadingDecrease}
          disabled={isDeleteDisabled || isLoading}
          onPress={onDeleteItem}
        />
      ) : (
        <CounterButton
          name={IconName.Less}
          label={t('one-less')}
          testID="test-decrease-btn"
          isLoading={isLoadingDecrease}
          disabled={isDecreaseDisabled || isLoading}
          onPress={onDecreaseQuantity}
        />
      )}
      <Text.Title numberOfLines={1} aria-live="polite">
        {quantity}
      </Text.Title>
      <CounterButton
        name={IconName.Add}
        label={t('one-more')}
        testID="test-increase-btn"
        isLoading={isLoadingIncrease}
        disabled={isIncreaseDisabled || isLoading}
        onPress={onIncreaseQuantity}
      />
    </View>
  )
}

interface CounterButtonProps {
  name: IconName
  label: string
  testID: string
  isLoading: boolean
  disabled: boolean
  onPress?: () => void
}

function CounterButton({ name, label, testID, isLoading, disabled, onPress }: CounterButtonProps) {
  const styles = useStyles()
  return (
    <Touchable
      aria-label={label}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[styles.counterButton, disabled && styles.disabledButton]}
    >
      {isLoading ? (
        <Loader size="sm" color="interactive" intensity="default" testID={`${testID}-loader`} />
      ) : (
        <Icon name={name} color={disabled ? 'neutral' : 'interactive'} />
      )}
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  image: {
    width: 64,
    height: 72,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.kuvo[50],
  },
  button: { height: size[40] },
  lowButton: { height: size[32] },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    alignSelf: 'center',
    width: 108,
    height: size[40],
    borderRadius: 12,
    backgroundColor: theme.color.background.interactive.weaker,
  },
  counterButton: { borderRadius: borderRadius.md, backgroundColor: theme.color.background.interactive.weaker },
  disabledButton: { opacity: 0.4, backgroundColor: theme.color.background.neutral.default },
}))

/** The pieces of a product's row; each list puts its own together. */
export const ProductItem = { Root, Counter, DeleteButton, Image, Label, Name, Price, PriceStriked }
