import { useCallback, useEffect, useState } from 'react';
import { FEATURE_FLAG_KEY_ITEM, type FeatureFlags } from '@/domain/configuration/featureFlags';
import { useGetSetItem } from './plainStore';

export function useSetFeatureFlagsToAsyncStorage() {
  const { setItem } = useGetSetItem();
  const setFeatureFlags = useCallback(
    async (flags?: FeatureFlags) => {
      if (!flags) return;
      try {
        await setItem(FEATURE_FLAG_KEY_ITEM, JSON.stringify(flags));
      } catch (error) {
        console.error('Error setting feature flag to AsyncStorage:', error);
      }
    },
    [setItem],
  );
  return { setFeatureFlags };
}

/** The stored flags: null while they are read, nothing when there are none. */
export function useGetFeatureFlagsFromAsyncStorage() {
  const { getItem } = useGetSetItem();
  const [flags, setFlags] = useState<FeatureFlags | null | undefined>(null);

  useEffect(() => {
    const read = async () => {
      const text = await getItem(FEATURE_FLAG_KEY_ITEM);
      return text ? (JSON.parse(text) as FeatureFlags) : undefined;
    };
    void read()
      .catch((error: unknown) => console.error('Error fetching feature flag from AsyncStorage:', error))
      .then((stored) => setFlags(stored ?? undefined));
  }, [getItem]);

  return flags;
}
