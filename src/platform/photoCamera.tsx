import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { findFaces } from './findFaces';
import type { PhotoCameraProps } from './photoCameraProps';

/** Milliseconds between two looks for a face. */
const PAUSE = 300;

/** The camera finds no faces by itself: a rough picture is taken, searched and thrown away. */
async function lookForFaces(camera: CameraView) {
  const picture = await camera.takePictureAsync({ quality: 0.2, shutterSound: false });
  try {
    return await findFaces!(picture);
  } finally {
    discard(picture.uri);
  }
}

function discard(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // It lies in the cache, which the phone empties by itself.
  }
}

export function PhotoCamera({ ref, facing, mirrorImage = false, onFacesDetected, style }: PhotoCameraProps) {
  const camera = useRef<CameraView>(null);
  const [isReady, setReady] = useState(false);
  /** The camera takes one picture at a time. */
  const lastLook = useRef<Promise<unknown>>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      async takePictureAsync({ quality }) {
        await lastLook.current;
        return camera.current!.takePictureAsync({ quality });
      },
    }),
    [],
  );

  const isLooking = isReady && Boolean(onFacesDetected && findFaces);
  const report = useEffectEvent(onFacesDetected ?? (() => undefined));
  useEffect(() => {
    if (!isLooking) return undefined;
    let wait: ReturnType<typeof setTimeout>;
    let hasEnded = false;
    const look = async () => {
      const looking = lookForFaces(camera.current!).catch(() => []);
      lastLook.current = looking;
      const faces = await looking;
      if (hasEnded) return;
      report(faces);
      wait = setTimeout(() => void look(), PAUSE);
    };
    void look();
    return () => {
      hasEnded = true;
      clearTimeout(wait);
    };
  }, [isLooking]);

  return (
    <CameraView
      ref={camera}
      facing={facing}
      mirror={mirrorImage}
      animateShutter={!onFacesDetected}
      onCameraReady={() => setReady(true)}
      style={style}
    />
  );
}
