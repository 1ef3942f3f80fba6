/*
 * Draws a biller's logo, fitted whole into a square, or an avatar made from the name when there is
 * none.
 */
import { Avatar } from '@/components/lists/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';

interface BillerLogoProps {
  /**
   * Null, undefined and an empty text all lead to the avatar.
   */
  image?: string | null;
  /** Its first letters stand in for a missing logo. */
  name?: string;
  /** Points. */
  size?: number;
}

export const BillerLogo = ({ image, name, size = gridUnits(4) }: BillerLogoProps) =>
  image ? (
    <Picture source={image} contentFit="contain" style={{ width: size, height: size }} />
  ) : (
    <Avatar name={name} size={size} />
  );
