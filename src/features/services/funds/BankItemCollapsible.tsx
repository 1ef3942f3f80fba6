/*
 * One bank of the list, as a row that unfolds into its branch, account details and the three steps
 * of a deposit at the counter. It keeps no state: the parent decides whether it is open and acts
 * on the press, which lets the parent close one bank as it opens another.
 */
import { StyleSheet, View } from 'react-native';
import { chevronDownPrimaryPNG, chevronUpPrimaryPNG } from '@/assets/illustrations/illustrations';
import { bank_x2PNG } from '@/assets/services/pictures';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { ServicePaymentBank } from '@/domain/services/deposits';
import { useTranslation } from '@/texts/TranslationProvider';
import { DashedLine } from '../shared/DashedLine';
import { DetailRow } from '../shared/DetailRow';
import { Steps } from './Steps';

interface BankItemCollapsibleProps {
  bank: ServicePaymentBank;
  /**
   * Sets the chevron's direction, the expanded state passed to the row, and whether the details
   * exist at all. A closed bank mounts none of them.
   */
  isOpen: boolean;
  onPress: () => void;
}

export function BankItemCollapsible({ bank, isOpen, onPress }: BankItemCollapsibleProps) {
  // The steps come from these texts and are the same for every bank; only the detail rows differ.
  // A bank without a clabe loses that row instead of showing an empty value.
  const texts = useTranslation().t.serviceAndChargesBanksList.bank;
  return (
    <>
      <SelectableListItemImage
        title={bank.bankName}
        defaultImage={bank_x2PNG}
        iconImage={isOpen ? chevronUpPrimaryPNG : chevronDownPrimaryPNG}
        isExpanded={isOpen}
        onPress={onPress}
      />
      {isOpen && (
        <View style={styles.body}>
          <DetailRow label={texts.branch} value={bank.branch} />
          <DetailRow label={texts.accountNumber} value={bank.accountNumber} />
          {!!bank.clabe && <DetailRow label={texts.clabe} value={bank.clabe} />}
          <DetailRow label={texts.accountName} value={bank.accountName} />
          <DashedLine />
          <Steps steps={[texts.stepOne, texts.stepTwo, texts.stepThree]} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: gridUnits(1.5), padding: gridUnits(2), backgroundColor: COLORS.SURFACE[200] },
});
