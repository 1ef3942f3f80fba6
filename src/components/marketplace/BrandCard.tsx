import { StyleSheet } from 'react-native';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useSendBrazeEvent } from '@/state/tracking';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { CardDump, type CardDumpProps } from './CardDump';

interface BrandCardProps extends Pick<CardDumpProps, 'type' | 'style'> {
  /** The home's brands have one picture, those of the whole list several. */
  brand: { name: string; brandId?: string; imageUrl?: string; images?: string[] };
}

export function BrandCard({ brand: { name, brandId = '', imageUrl, images }, type, style }: BrandCardProps) {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { sendBrazeEvent } = useSendBrazeEvent();
  const open = () => {
    sendBrazeEvent(BrazeEventType.BRAND_CLICKED, { brand_id: brandId, brand_name: name });
    currentFlow.pushToBrandSearch({ brandName: name });
  };
  return (
    <CardDump
      testID={`brand-card-image-${name}`}
      item={{ image: images ? images[0] : imageUrl, name }}
      type={type}
      style={style}
      onPress={open}
    />
  );
}

/** `carousel` frames a carousel of tiles. */
export const tileStyles = StyleSheet.create({
  carousel: {
    paddingTop: gridUnits(1.5),
    paddingBottom: gridUnits(3),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[400],
  },
});
