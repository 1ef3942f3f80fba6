import type { ImageProps } from 'expo-image';
import { newReleaseTagPNG } from '@/assets/marketplace/pictures';
import { names } from '@/domain/names';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '../pictures/Picture';

export const TAG_VARIANTS = names('NEW_RELEASE', 'COMBO', 'BEST_SELLER', 'NONE');
export const TAG_SIZES = names('SMALL', 'MEDIUM', 'LARGE');

const boxes = { SMALL: { width: 60, height: 20 }, MEDIUM: { width: 72, height: 24 }, LARGE: { width: 96, height: 32 } };

interface TagImageProps {
  variant: keyof typeof TAG_VARIANTS;
  size: keyof typeof TAG_SIZES;
  style?: ImageProps['style'];
}

/** Only new releases have a picture. */
export function TagImage({ variant, size, style }: TagImageProps) {
  const { t } = useTranslation();
  if (variant !== TAG_VARIANTS.NEW_RELEASE) return null;
  return (
    <Picture
      testID={`tag-image-${variant}_${size}`}
      source={newReleaseTagPNG}
      label={t.newReleases.tag}
      contentFit="contain"
      style={[boxes[size], style]}
    />
  );
}
