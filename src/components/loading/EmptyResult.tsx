import type { ImageProps } from 'expo-image';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { emptySearchPNG } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

interface EmptyResultProps {
  title?: string;
  description?: string;
  imageSource?: ImageProps['source'];
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

/** In place of a list without entries. Unless told otherwise it speaks of a search that found nothing. */
export default function EmptyResult({
  title,
  description,
  imageSource = emptySearchPNG,
  containerStyle,
  imageStyle,
  titleStyle,
  descriptionStyle,
}: EmptyResultProps) {
  const { onEmpty } = useTranslation().t.serviceAndChargesBillersScreen;
  return (
    <View style={[styles.container, containerStyle]}>
      <Picture source={imageSource} contentFit="contain" style={[styles.picture, imageStyle]} />
      <TypographyLegacy.H1
        role="heading"
        size={FontSize.XL}
        color={FontColor.SURFACE900}
        alignment={FontAlignment.CENTER}
        style={[styles.title, titleStyle]}
      >
        {title || onEmpty.title}
      </TypographyLegacy.H1>
      <TypographyLegacy.Caption
        size={FontSize.BASE}
        color={FontColor.SURFACE600}
        alignment={FontAlignment.CENTER}
        style={[styles.description, descriptionStyle]}
      >
        {description || onEmpty.description}
      </TypographyLegacy.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: gridUnits(14), height: gridUnits(14), marginBottom: gridUnits(2) },
  title: { marginTop: gridUnits(1) },
  description: { marginTop: gridUnits(1) },
});
