import { useEffect, useRef } from 'react';
import { Lottie } from '@/platform/lottie';
import type { LottieHandle } from '@/platform/lottieProps';
import { useClock } from '@/ports/accessors';
import type { AnimationProps } from '@/ports/components';

/** The animation player behind the `Animation` port. */
export function AnimationLottie({ autoPlay = true, delay, ...others }: AnimationProps) {
  const { clock } = useClock();
  const player = useRef<LottieHandle>(null);

  useEffect(() => {
    let shown = true;
    if (!autoPlay && delay) void clock.sleep(delay).then(() => shown && player.current?.play());
    return () => {
      shown = false;
    };
    // Only the first drawing starts the wait.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <Lottie ref={player} autoPlay={autoPlay} {...others} />;
}
