import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { productAlt3DPng } from '@/assets/illustrations/illustrations';
import { Picture } from '../pictures/Picture';

/** A product's picture, or a drawing in place of one that is missing or broken. The name stands beside it. */
export function ProductPicture({ uri, style }: { uri?: string; style?: ImageProps['style'] }) {
  const [broken, setBroken] = useState<string>();
  return (
    <Picture
      source={uri && uri !== broken ? { uri } : productAlt3DPng}
      contentFit="contain"
      onError={() => setBroken(uri)}
      style={style}
    />
  );
}
