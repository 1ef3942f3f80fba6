import { HeaderFinances } from '@/components/financing/HeaderFinances';
import { COLORS } from '@/components/tokens/colors';

export const HEADER_COLOR = COLORS.PRIMARY[500];

export const MyCreditHeader = ({ onPressLeftIcon }: { onPressLeftIcon: () => void }) => (
  <HeaderFinances type="PROPAGA" canBack color={HEADER_COLOR} onPressAction={onPressLeftIcon} />
);
