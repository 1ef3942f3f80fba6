import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LottieProps } from './lottieProps';

const toRatios = (color: string) => {
  const digits = color.length === 4 ? [...color.slice(1)].map((digit) => digit + digit) : color.slice(1).match(/../g)!;
  return [...digits.slice(0, 3).map((pair) => parseInt(pair, 16) / 255), 1];
};

interface Shape {
  it?: Shape[];
  c?: { a: number; k: number[] };
}

function paint(shapes: Shape[], color: number[]) {
  for (const shape of shapes) {
    if (shape.it) paint(shape.it, color);
    if (shape.c) shape.c = { a: 0, k: color };
  }
}

/** The player writes into the data it is given, so it gets a copy in which no two places share a part. */
function prepared(source: object, colorFilters: LottieProps['colorFilters'] = []) {
  const data = JSON.parse(JSON.stringify(source)) as { layers?: { nm: string; shapes?: Shape[] }[] };
  for (const { keypath, color } of colorFilters) {
    for (const layer of data.layers ?? []) if (layer.nm === keypath) paint(layer.shapes ?? [], toRatios(color));
  }
  return data;
}

export function Lottie({ ref, source, autoPlay, loop = true, style, colorFilters, testID }: LottieProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(null);
  const colors = JSON.stringify(colorFilters);

  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      autoplay: Boolean(autoPlay),
      animationData: prepared(source, colors && JSON.parse(colors)),
    });
    player.current = animation;
    return () => animation.destroy();
  }, [source, loop, autoPlay, colors]);

  useImperativeHandle(ref, () => ({ play: () => player.current?.play() }), []);

  return <View ref={box} style={style} testID={testID} aria-hidden />;
}
