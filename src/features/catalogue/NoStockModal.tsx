import { CustomModal } from '@/components/modals/CustomModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

export function NoStockModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { productCard } = useTranslation().t;
  return (
    <CustomModal.Vertical
      visible={visible}
      title={productCard.titleQuantityAvailable}
      topActionLabel={productCard.cancel}
      topAction={onClose}
    >
      <TypographyLegacy.Caption>{productCard.quantityAvailable}</TypographyLegacy.Caption>
    </CustomModal.Vertical>
  );
}
