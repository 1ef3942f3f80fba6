import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../modals/CustomModal';
import { TypographyLegacy } from '../typography/TypographyLegacy';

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
