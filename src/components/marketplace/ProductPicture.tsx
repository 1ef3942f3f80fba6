import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { productAlt3DPng } from '@/assets/illustrations/illustrations';

/** A product's picture, or a drawing in place of one that is missing or broken. The name stands beside it. */
export function ProductPicture({ uri, style }: { uri?: string; style?: ImageProps['style'] }) {
  const [broken, setBroken] = useState<string>();
  return (
    <Image
      source={uri && uri !== broken ? { uri } : productAlt3DPng}
      alt=""
      contentFit="contain"
      onError={() => setBroken(uri)}
      style={style}
    />
  );
}
