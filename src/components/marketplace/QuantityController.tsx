import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { brandSpinner, whiteSpinner } from '@/assets/animations/spinner';
import type { Product } from '@/domain/marketplace/Product';
import { names } from '@/domain/names';
import { useAnimationComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { IconButton } from '../buttons/IconButton';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

export const VariantTypeButton = names('PRIMARY', 'TERTIARY');
export type VariantTypeButton = keyof typeof VariantTypeButton;

interface QuantityControllerProps {
  /** In packs. What is shown are the units. */
  quantity: number;
  product: Pick<Product, 'productId' | 'displaySize'>;
  small?: boolean;
  isLoading?: boolean;
  /** Whether a spinner takes the number's place while `isLoading`. */
  loadingActivate?: boolean;
  onAdd: (productId: string) => void;
  onRemove: (productId: string) => void;
  propStyle?: StyleProp<ViewStyle>;
  propStyleIconTrashMinus?: StyleProp<TextStyle>;
  propStyleIconPlus?: StyleProp<TextStyle>;
  variantType?: VariantTypeButton;
  /** Whether the last pack can be taken out. */
  trashAllowed?: boolean;
}

/** Minus, quantity and plus. What a press does is up to the owner. */
export function QuantityController({
  quantity,
  product: { productId, displaySize },
  small = false,
  isLoading = false,
  loadingActivate = true,
  onAdd,
  onRemove,
  propStyle,
  propStyleIconTrashMinus,
  propStyleIconPlus,
  variantType = VariantTypeButton.TERTIARY,
  trashAllowed = true,
}: QuantityControllerProps) {
  const { t } = useTranslation();
  const { Animation } = useAnimationComponent();
  const isPrimary = variantType === VariantTypeButton.PRIMARY;
  const Side = isPrimary ? IconButton.Primary : IconButton.Tertiary;
  const Units = small ? TypographyLegacy.Caption : TypographyLegacy.Headline;
  const spinnerSide = gridUnits(small ? 3 : 4);

  return (
    <View
      aria-busy={isLoading}
      style={[styles.pill, isPrimary && styles.filled, { height: gridUnits(small ? 4 : 6) }, propStyle]}
    >
      <Side
        testID="QuantityControllerRemove"
        title={t.quantityControls.remove}
        iconName={quantity === 1 && trashAllowed ? 'trash' : 'minus'}
        disabled={isLoading || quantity === 0 || (quantity === 1 && !trashAllowed)}
        onPress={() => onRemove(productId)}
        propTablerIcon={{ style: propStyleIconTrashMinus }}
        style={styles.side}
      />
      <View style={styles.middle}>
        {isLoading && loadingActivate ? (
          <Animation
            source={isPrimary ? whiteSpinner : brandSpinner}
            style={{ width: spinnerSide, height: spinnerSide }}
          />
        ) : (
          <Units
            testID="QuantityControllerUnits"
            aria-live="polite"
            color={isPrimary ? FontColor.WHITE : FontColor.DARK}
            weight={isPrimary ? FontWeight.REGULAR : FontWeight.BOLD}
          >
            {Math.round(quantity * displaySize)}
          </Units>
        )}
      </View>
      <Side
        testID="QuantityControllerAdd"
        title={t.quantityControls.add}
        iconName="plus"
        disabled={isLoading}
        onPress={() => onAdd(productId)}
        propTablerIcon={{ style: propStyleIconPlus }}
        style={styles.side}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: gridUnits(3),
    borderColor: COLORS.PRIMARY[500],
    backgroundColor: COLORS.SURFACE[100],
  },
  filled: { backgroundColor: COLORS.PRIMARY[500] },
  side: { width: '25%', height: '100%', backgroundColor: COLORS.TRANSPARENT },
  middle: { width: '50%', alignItems: 'center', justifyContent: 'center' },
});
