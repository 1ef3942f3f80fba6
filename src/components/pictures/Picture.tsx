import { Image, type ImageProps } from 'expo-image';

export interface PictureProps extends Omit<ImageProps, 'alt' | 'accessibilityLabel' | 'aria-label' | 'accessible'> {
  /** What a screen reader says, where the words around it do not. Without one it is decoration and is passed over. */
  label?: string;
}

/** Every drawing and photo of the application. */
export const Picture = ({ label = '', ...others }: PictureProps) => (
  <Image {...others} accessibilityLabel={label} accessible={label !== ''} aria-hidden={label === ''} />
);
