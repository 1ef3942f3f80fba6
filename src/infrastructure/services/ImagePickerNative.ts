import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import type { ImagePicker, PickedPhoto } from '@/ports/device';

const photosOnly: ImagePickerOptions = {
  mediaTypes: 'images',
  quality: 1,
  // An iPhone would hand over its own format, which older Android phones cannot show.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

export class ImagePickerNative implements ImagePicker {
  launchImageLibrary = () => this.pick(launchImageLibraryAsync(photosOnly));
  /** On an iPhone the camera does not ask for its permission by itself. */
  launchCamera = () => this.pick(requestCameraPermissionsAsync().then(() => launchCameraAsync(photosOnly)));

  async requestCameraPermissions() {
    return (await requestCameraPermissionsAsync()).granted;
  }

  async resolveActionPhoto({ assets }: { assets?: Partial<PickedPhoto>[] | null }): Promise<PickedPhoto> {
    const { uri = '', width = 0, height = 0, fileName = '', type = '' } = assets?.[0] ?? {};
    return { uri, width, height, fileName, type };
  }

  private async pick(answer: Promise<ImagePickerResult>): Promise<PickedPhoto> {
    const { canceled, assets } = await answer.catch(() => ({ canceled: false, assets: null }));
    if (canceled) return Promise.reject();
    return this.resolveActionPhoto({
      assets: assets?.map(({ uri, width, height, fileName, mimeType }) => ({
        uri,
        width,
        height,
        fileName: fileName ?? undefined,
        type: mimeType,
      })),
    });
  }
}
