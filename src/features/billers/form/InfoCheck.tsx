import { StyleSheet } from 'react-native';
import { CustomModal } from '@/components/modals/CustomModal';
import type { QuestionProps } from '@/components/terminal/QuestionProps';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice, type Pesos } from '@/domain/money';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { isAccountNumber, isGiftCard, isTopUp, type BillerCategoryType } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerVariant } from '../rules';

interface InfoCheckProps extends QuestionProps {
  variant: BillerVariantInfo;
  category?: BillerCategoryType;
  reference: string;
  /** With the commission. */
  total: Pesos;
}

/** Reads the sale back before it is charged. */
export function InfoCheck({ visible, onClose, onContinue, variant, category, reference, total }: InfoCheckProps) {
  const { payBiller } = useTranslation().t;
  const type = BillerVariant.getClientIdentifierType(variant);
  const beforeReference = {
    ACCOUNT_NUMBER: payBiller.makeSureTheAccountNumberIs,
    BAR_CODE: payBiller.makeSureTheCodeIs,
    PHONE_NUMBER: isTopUp(category) ? payBiller.makeSureThePhoneToRechargeIs : payBiller.makeSureThePhoneIs,
  }[type];
  const andTheAmountIs = isAccountNumber(type) ? payBiller.andTheAmountIsWithAccount : payBiller.andTheAmountIs;
  return (
    <CustomModal.Horizontal
      visible={visible}
      showImage
      title={payBiller.isTheInfoCorrect}
      leftActionLabel={payBiller.noEditInfo}
      leftAction={onClose}
      rightActionLabel={payBiller.yesCharge}
      rightAction={onContinue}
    >
      <TypographyLegacy.Caption color={FontColor.MEDIUM} style={styles.justified}>
        {beforeReference}
        <TypographyLegacy.CaptionSemiBold color={FontColor.MEDIUM}>{reference}</TypographyLegacy.CaptionSemiBold>
        {isGiftCard(category) ? payBiller.theServiceIs(BillerVariant.getLabel(variant)) : andTheAmountIs}
        <TypographyLegacy.CaptionSemiBold color={FontColor.MEDIUM}>
          {formatPrice(total)}
        </TypographyLegacy.CaptionSemiBold>
      </TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}

const styles = StyleSheet.create({ justified: { textAlign: 'justify' } });
