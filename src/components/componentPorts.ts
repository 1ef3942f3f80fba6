import type { DependencyContainer } from '../ports/DependencyContainer';
import { AnimationLottie } from './animation/AnimationLottie';
import { PopUpPortal } from './notices/PopUpPortal';
import { BottomSheetGesture } from './sheets/BottomSheetGesture';
import { ExternalBottomSheetModal } from './sheets/ExternalBottomSheetModal';

/** The interface pieces that screens take from the container, the same in the application and in the catalogue. */
export const componentPorts: Partial<DependencyContainer> = {
  Animation: AnimationLottie,
  BottomSheet: BottomSheetGesture,
  ExternalBottomSheet: ExternalBottomSheetModal,
  PopUp: PopUpPortal,
};
