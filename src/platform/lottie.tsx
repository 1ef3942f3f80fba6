import LottieView from 'lottie-react-native';
import type { LottieProps } from './lottieProps';

export function Lottie({ ref, source, ...others }: LottieProps) {
  return <LottieView ref={ref as never} source={source as never} {...others} />;
}
