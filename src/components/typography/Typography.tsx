import type { ComponentType } from 'react';
import { Text, type TextProps } from 'react-native';
import { names } from '@/domain/names';
import { getPixelsWidth } from '../tokens/pixels';
import {
  alignments,
  families,
  sizes,
  textColors,
  variantNames,
  variants,
  type Alignment,
  type SizeName,
  type TextColorName,
  type VariantName,
  type WeightName,
} from './scale';

const sizeNames = Object.keys(sizes) as SizeName[];
type ScaledColorName = Exclude<TextColorName, 'PRIMARY800'>;

export const FONT_SIZE = names(...sizeNames);
export const FONT_WEIGHT = names(...(Object.keys(families) as WeightName[]));
export const FONT_COLOR = names(
  ...(Object.keys(textColors) as TextColorName[]).filter((name): name is ScaledColorName => name !== 'PRIMARY800'),
);
export const FONT_ALIGNMENT = alignments;

const toPixels = (measure: 'points' | 'lineHeight') =>
  Object.fromEntries(sizeNames.map((name) => [name, getPixelsWidth(sizes[name][measure])])) as Record<SizeName, number>;

export const FONT_SIZE_TO_PIXELS_MAP = toPixels('points');
const LINE_HEIGHT_TO_PIXELS_MAP = toPixels('lineHeight');

export interface TypographyProps extends TextProps {
  size?: SizeName;
  weight?: WeightName;
  color?: ScaledColorName;
  alignment?: Alignment;
}

function Scaled({
  size = 'BASE',
  weight = 'REGULAR',
  color = 'DARK',
  alignment = FONT_ALIGNMENT.LEFT,
  allowFontScaling = false,
  style,
  ...others
}: TypographyProps) {
  return (
    <Text
      allowFontScaling={allowFontScaling}
      {...others}
      style={[
        {
          fontSize: FONT_SIZE_TO_PIXELS_MAP[size],
          fontFamily: families[weight],
          color: textColors[color],
          textAlign: alignment,
          lineHeight: LINE_HEIGHT_TO_PIXELS_MAP[size],
        },
        style,
      ]}
    />
  );
}

const variant = (name: VariantName) => {
  const [size, weight] = variants[name];
  const Variant = (props: TypographyProps) => <Scaled size={size} weight={weight} {...props} />;
  Variant.displayName = `Typography.${name}`;
  return Variant;
};

/** Texts that grow with the window's width, with the same variants as `TypographyLegacy`. */
export const Typography = Object.assign(
  Scaled,
  Object.fromEntries(variantNames.map((name) => [name, variant(name)])) as Record<
    VariantName,
    ComponentType<TypographyProps>
  >,
);
