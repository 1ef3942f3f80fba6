import { useRef } from 'react';
import type { PhotoCameraHandle } from '@/platform/photoCameraProps';
import { useSubmit } from '@/state/hooks/useSubmit';

/** Takes one photo at a time, and tells the address of its file. A failure is only logged, under the page's name. */
export function useCapture(page: string, onPhoto: (uri: string) => void) {
  const cameraRef = useRef<PhotoCameraHandle>(null);
  const { submit: capture, isSubmitting: isCapturing } = useSubmit(async () =>
    cameraRef.current?.takePictureAsync({ quality: 0.5 }).then(
      ({ uri }) => onPhoto(uri),
      (error: unknown) => console.error(`${page}. takePictureAsync error: `, JSON.stringify(error)),
    ),
  );
  return { cameraRef, capture, isCapturing };
}
