import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { PhotoCameraProps } from './photoCameraProps';

/** The width of the face at each look, in widths of the picture: it comes nearer. */
const NEARER = [0.4, 0.5, 0.6, 0.7, 0.8];
/** Milliseconds. */
const PAUSE = 300;

const face = (width: number) => `<path fill="#5d7385" d="M0 0h300v400H0z"/>
  <g transform="translate(150 200) scale(${width / 0.8})">
    <path fill="#0277d9" d="M-170 320a170 170 0 0 1 340 0z"/><ellipse rx="108" ry="150" cy="-12" fill="#3d2b20"/>
    <ellipse rx="98" ry="128" cy="16" fill="#d9a273"/><circle cx="-38" cy="-8" r="9"/><circle cx="38" cy="-8" r="9"/>
    <path d="M-36 68q36 28 72 0" fill="none" stroke="#7a3b2e" stroke-width="8" stroke-linecap="round"/>
  </g>`;

const paper = `<path fill="#8a6f55" d="M0 0h300v400H0z"/><rect x="62" y="50" width="176" height="300" rx="14" fill="#fff"/>
  <rect x="82" y="72" width="64" height="64" rx="8" fill="#aad1f2"/>
  <path d="M86 170h128M86 204h128M86 238h96M86 272h128M86 306h64" stroke="#c2c9ce" stroke-width="10" stroke-linecap="round"/>`;

const pictureOf = (scene: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400">${scene}</svg>`)}`;

let taken = 0;

/** Browsers get a drawn scene: a paper behind the phone, and a face before it. */
export function PhotoCamera({ ref, facing, onFacesDetected, style }: PhotoCameraProps) {
  const [looks, setLooks] = useState(0);
  const width = NEARER[Math.min(looks, NEARER.length - 1)]!;
  const scene = facing === 'front' ? face(width) : paper;

  // As on a phone, each photo has an address of its own.
  useImperativeHandle(ref, () => ({ takePictureAsync: async () => ({ uri: pictureOf(`${scene}<!--${++taken}-->`) }) }));

  const look = useEffectEvent(() => {
    onFacesDetected?.([{ bounds: { origin: { x: -width / 2, y: -width / 2 }, size: { width, height: width } } }]);
    setLooks(looks + 1);
  });
  useEffect(() => {
    if (facing !== 'front') return undefined;
    const timer = setInterval(() => look(), PAUSE);
    return () => clearInterval(timer);
  }, [facing]);

  return (
    <View style={style}>
      <img alt="" src={pictureOf(scene)} style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}
