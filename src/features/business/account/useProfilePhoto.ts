/*
 * Keeps the photos picked on this device ahead of the stored one while they upload. The list lives
 * in the component's state, so a picked photo goes on showing after its upload until the screen is
 * unmounted.
 */
import { useEffect, useState } from 'react';
import { MyAccountFlowScreen } from '@/navigation/routes';
import { useImagePicker, useIsFocused } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useGetPresignedUrlImageProfile, useUpdateProfileImage } from '@/state/session';

/** The address of the photo to show. A picked one shows at once, and leaves again if its upload fails. */
export function useProfilePhoto() {
  const { imagePicker } = useImagePicker();
  const { presignedUrlImageProfile, refetch } = useGetPresignedUrlImageProfile();
  const { updateProfileImage } = useUpdateProfileImage();
  const { handleGlobalError } = useHandleGlobalError();
  const isFocused = useIsFocused();
  /** The newest last. */
  const [picked, setPicked] = useState<{ uri: string }[]>([]);

  // The refetch is the effect's cleanup, so it runs on losing focus or on unmounting, not on
  // arrival.
  useEffect(() => (isFocused ? () => void refetch() : undefined), [isFocused, refetch]);

  const pick = async () => {
    // A picker that fails is treated like one that was closed without a choice.
    const photo = await imagePicker.launchImageLibrary().catch(() => undefined);
    if (!photo?.uri) return;
    setPicked((all) => [...all, photo]);
    await updateProfileImage(photo).catch((error: unknown) => {
      // Removed by identity, since uploads may overlap: if A and then B are picked and B fails, A
      // shows again; if A fails, B stays.
      setPicked((all) => all.filter((other) => other !== photo));
      handleGlobalError({ error, screen: MyAccountFlowScreen.MY_PERSONAL_INFORMATION });
    });
  };

  return { address: picked.at(-1)?.uri ?? presignedUrlImageProfile?.presignedUrl?.trim(), pick: () => void pick() };
}
