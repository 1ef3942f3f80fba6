import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const NO_PARAMS = Object.freeze({});

export const createUseParamsNative = () =>
  function useParams(): object {
    return useRoute().params ?? NO_PARAMS;
  };

export const createUseIsFocusedNative = () => useIsFocused;

/** The height of the stack header above the calling screen; 0 when there is none. */
export const createUseHeaderHeightNative = () =>
  function useHeaderHeight() {
    return useContext(HeaderHeightContext) ?? 0;
  };

export const createUseSafeAreaNative = () => useSafeAreaInsets;
