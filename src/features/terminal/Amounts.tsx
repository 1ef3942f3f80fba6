import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountPicture } from '@/assets/terminal/pictures';
import { Button } from '@/components/buttons/Button';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { letDoubleTapPass } from '@/components/layout/TouchGround';
import { CustomModal } from '@/components/modals/CustomModal';
import { Picture } from '@/components/pictures/Picture';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDayMonthYear } from '@/domain/dates';
import type { Cents } from '@/domain/money';
import { RootFlowName } from '@/navigation/routes';
import { useDateService, useNavigation } from '@/ports/accessors';
import { useAmountsContext } from '@/state/holders/amounts';
import { useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';
import { displayCents } from './pad/amountDigits';
import { productSale } from './pad/productSale';

/** What was added with the pad's "+", to be charged at once. */
export function Amounts() {
  const { t } = useTranslation();
  const texts = t.amountsScreen;
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { amounts, totalAmount, newest, removeAmount, removeAllAmounts } = useAmountsContext();
  const { tpvStatus } = useTPVStatusContext();
  const { dateService } = useDateService();
  const { hasLeft, leave } = useLeaving();
  const [isConfirming, setConfirming] = useState(false);
  // Rows and total may have changed since they were drawn.
  const isAsDrawn = () => newest().amounts === amounts;

  function remove(index: number) {
    if (hasLeft() || !isAsDrawn()) return;
    removeAmount(index);
    // The next row moves under the finger.
    letDoubleTapPass();
  }

  function charge() {
    if (isAsDrawn()) leave(() => rootFlow.pushToStartTransactionTPV(productSale(totalAmount)));
  }

  if (amounts.length === 0) {
    return (
      <IllustratedPage picture={amountPicture} title={texts.noAmounts} text={texts.emptyDescription}>
        <Button.Tertiary title={texts.return} onPress={currentFlow.goToPreviousScreen} />
      </IllustratedPage>
    );
  }
  return (
    <BottomButtonLayout
      buttonProps={{
        title: t.chargeScreen.chargeAmount(displayCents(totalAmount)),
        disabled: !tpvStatus?.connected,
        onPress: charge,
      }}
    >
      <View style={styles.list}>
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
          {dateToDayMonthYear(dateService.today())}
        </TypographyLegacy.Paragraph>
        {amounts.map((amount, index) => (
          <ItemAmount key={index} amount={amount} onRemove={() => remove(index)} />
        ))}
        <Button.Secondary icon="trash" title={texts.deleteAll} onPress={() => setConfirming(true)} style={styles.all} />
      </View>
      <CustomModal.Horizontal
        visible={isConfirming}
        title={texts.deleteAll}
        leftActionLabel={texts.return}
        leftAction={() => setConfirming(false)}
        rightActionLabel={texts.confirmDeleteAmounts}
        rightAction={() => {
          removeAllAmounts();
          setConfirming(false);
        }}
      >
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{texts.askDeleteAmounts}</TypographyLegacy.Paragraph>
      </CustomModal.Horizontal>
    </BottomButtonLayout>
  );
}

/** The amount is in cents. */
function ItemAmount({ amount, onRemove }: { amount: Cents; onRemove: () => void }) {
  const { t } = useTranslation();
  const shown = `$ ${displayCents(amount)}`;
  return (
    <View>
      <View style={styles.row}>
        <Picture source={amountPicture} style={styles.picture} />
        <TypographyLegacy.Headline style={styles.amount}>{shown}</TypographyLegacy.Headline>
        <TablerIcon
          name="trash"
          aria-label={`${t.common.clear} ${shown}`}
          color={COLORS.PRIMARY[500]}
          onPress={onRemove}
          style={styles.trash}
        />
      </View>
      <LineSeparator style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: gridUnits(2) },
  all: { marginTop: gridUnits(3) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(2), paddingVertical: gridUnits(1.5) },
  picture: { width: gridUnits(6), height: gridUnits(6) },
  amount: { flex: 1 },
  trash: { padding: gridUnits(1) },
  line: { height: 1, backgroundColor: COLORS.SURFACE[400] },
});
