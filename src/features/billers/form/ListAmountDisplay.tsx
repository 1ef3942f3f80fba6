import { useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { coinPicture } from '@/assets/billers/pictures';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { Picture } from '@/components/pictures/Picture';
import { RadioButton } from '@/components/selectors/RadioButton';
import { BottomBar } from '@/components/textFields/BottomBar';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPriceWithoutDecimal } from '@/domain/money';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { useBottomSheetComponent, useKeyboard, useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerVariant } from '../rules';

const ROW_HEIGHT = gridUnits(6);

/** One coin more for every second row. */
const SetOfCoins = ({ index }: { index: number }) => (
  <View style={styles.coins}>
    {Array.from({ length: Math.floor(index / 2) + 1 }, (_, coin) => (
      <Picture key={coin} source={coinPicture} style={[styles.coin, coin > 0 && styles.overlapping]} />
    ))}
  </View>
);

interface PickerFieldAmountProps {
  selectedValue: string;
  selectedIndex: number;
  label: string;
  /** Stands there until something is chosen. */
  textContainer: string;
  onPress: () => void;
  error?: boolean;
  style?: StyleProp<ViewStyle>;
}

function PickerFieldAmount({
  selectedValue,
  selectedIndex,
  label,
  textContainer,
  onPress,
  error = false,
  style,
}: PickerFieldAmountProps) {
  const text = selectedValue ? `$ ${selectedValue}` : textContainer;
  return (
    <Touchable aria-label={`${label}, ${text}`} onPress={onPress} style={style}>
      <TypographyLegacy.Caption>{label}</TypographyLegacy.Caption>
      <View style={styles.row}>
        <SetOfCoins index={selectedIndex} />
        <TypographyLegacy.Paragraph color={selectedValue ? FontColor.DARK : FontColor.MEDIUM}>
          {text}
        </TypographyLegacy.Paragraph>
      </View>
      <BottomBar backgroundColor={error ? COLORS.DANGER[400] : COLORS.PRIMARY[500]} hasFocus={error} />
    </Touchable>
  );
}

interface ListAmountDisplayProps {
  variant: BillerVariantInfo;
  amountDisplay: string;
  onSelectOption: (text: string) => void;
  helperText?: string;
  error?: boolean;
}

export function ListAmountDisplay({
  variant,
  amountDisplay,
  onSelectOption,
  helperText,
  error,
}: ListAmountDisplayProps) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  const { keyboard } = useKeyboard();
  const { bottom } = useSafeArea();
  const [isOpen, setIsOpen] = useState(false);
  const [isDragOff, setIsDragOff] = useState(false);
  const options = BillerVariant.amountToLabelValue(variant);

  function open() {
    keyboard.dismiss();
    setIsOpen(true);
  }
  function close() {
    setIsOpen(false);
    setIsDragOff(false);
  }
  function applySelectItem(text: string) {
    onSelectOption(text);
    close();
  }

  const content = (
    <ScrollView onScroll={({ nativeEvent }) => setIsDragOff(nativeEvent.contentOffset.y > 0)}>
      <View style={styles.heading}>
        <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER} style={styles.rest}>
          {t.payBiller.pickValueToPay}
        </TypographyLegacy.Headline>
        <HeaderButton icon="x" label={t.common.close} color={COLORS.SURFACE[700]} onPress={close} />
      </View>
      <View role="radiogroup">
        {options.map(({ label, value }, index) => (
          <Touchable
            key={index}
            role="radio"
            aria-checked={label === amountDisplay}
            onPress={() => applySelectItem(label)}
            style={[styles.row, styles.option]}
          >
            <SetOfCoins index={index} />
            <TypographyLegacy.Paragraph style={styles.rest}>
              {formatPriceWithoutDecimal(value)}
            </TypographyLegacy.Paragraph>
            <RadioButton checked={label === amountDisplay} />
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
  return (
    <View>
      <PickerFieldAmount
        label={t.payBiller.amountToPay}
        textContainer={t.payBiller.pickValueToPay}
        selectedValue={amountDisplay}
        selectedIndex={Math.max(
          0,
          options.findIndex(({ label }) => label === amountDisplay),
        )}
        error={error}
        onPress={open}
      />
      {error && <TypographyLegacy.Caption style={styles.fault}>{helperText}</TypographyLegacy.Caption>}
      <BottomSheet
        isVisible={isOpen}
        // The heading takes a row too.
        height={(options.length + 1) * ROW_HEIGHT + bottom}
        label={t.payBiller.amountSheet}
        disabledGesture={isDragOff}
        onFullScreen={() => setIsDragOff(true)}
        onClose={close}
        content={content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  coins: { flexDirection: 'row' },
  coin: { width: 28, height: 28 },
  overlapping: { marginLeft: gridUnits(-2.5) },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: gridUnits(1.5) },
  option: { paddingHorizontal: gridUnits(2) },
  heading: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: gridUnits(3),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  rest: { flex: 1 },
  fault: { color: COLORS.DANGER[400] },
});
