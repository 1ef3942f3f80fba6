import LottieView from 'lottie-react-native';
import type { ComponentProps } from 'react';
import type { LottieProps } from './lottieProps';

export function Lottie({ ref, source, ...others }: LottieProps) {
  const playerRef = ref as ComponentProps<typeof LottieView>['ref'];
  return <LottieView ref={playerRef} source={source as never} {...others} />;
}
