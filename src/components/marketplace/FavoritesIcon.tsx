import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { heartFilledPNG, heartPNG } from '@/assets/marketplace/pictures';
import { EventType } from '@/domain/tracking/analytics';
import { useAddFavorite, useDeleteFavorite, useFetchFavorites } from '@/state/catalogue';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '../pictures/Picture';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

const CREATED = 201;
const REMOVED = 200;

interface FavoritesIconProps {
  productExternalId: string;
  style?: StyleProp<ViewStyle>;
  /** Called with true once a favourite has been created. */
  setIsNotificationShown?: (isShown: boolean) => void;
  /** Called once a favourite has been removed. */
  refetchProducts?: () => unknown;
}

/** The heart at the top right of its parent. It shows what the service holds, never a guess. */
export function FavoritesIcon({
  productExternalId,
  style,
  setIsNotificationShown,
  refetchProducts,
}: FavoritesIconProps) {
  const { t } = useTranslation();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  // Hearts mount all the time while a list scrolls: none of them asks again for what is held.
  const { favorites, isLoading, error, refetch } = useFetchFavorites({ refetchOnMount: false });
  const { mutateAsync: addFavorite } = useAddFavorite();
  const { mutateAsync: deleteFavorite } = useDeleteFavorite();
  const { inFront } = useLeaving();
  const [changesInFlight, setChangesInFlight] = useState(0);
  const isFavorite = Boolean(favorites?.[productExternalId]);
  useEffect(() => {
    if (error) console.error('The favourites could not be read:', error);
  }, [error]);

  const toggle = async () => {
    setChangesInFlight((count) => count + 1);
    const change = (isFavorite ? deleteFavorite : addFavorite)({ productExternalId });
    if (!isFavorite) void sendAnalyticsEvent(EventType.ADD_TO_WISHLIST, { productExternalId });
    const status = await change.catch((failure: unknown) => console.error('A favourite was not changed:', failure));
    if (status) await refetch();
    setChangesInFlight((count) => count - 1);
    if (!isFavorite && status === CREATED) setIsNotificationShown?.(true);
    if (isFavorite && status === REMOVED) refetchProducts?.();
  };

  return (
    <Pressable
      role="button"
      aria-label={isFavorite ? t.favorites.remove : t.favorites.add}
      aria-busy={changesInFlight > 0}
      disabled={isLoading}
      hitSlop={gridUnits(1)}
      onPress={inFront(() => void toggle())}
      style={[styles.touch, style]}
    >
      <View style={[styles.icon, styles.disc]} />
      {changesInFlight > 0 ? (
        <ActivityIndicator aria-hidden color={COLORS.PRIMARY[400]} style={styles.icon} />
      ) : (
        <Picture testID="favorites-icon" source={isFavorite ? heartFilledPNG : heartPNG} style={styles.icon} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  touch: { position: 'absolute', zIndex: 1, top: 0, right: 0, width: gridUnits(4), height: gridUnits(4) },
  icon: { position: 'absolute', top: 0, right: 0, width: gridUnits(3), height: gridUnits(3) },
  disc: { borderRadius: gridUnits(1.5), opacity: 0.6, backgroundColor: COLORS.SURFACE[100] },
});
