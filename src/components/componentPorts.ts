import type { DependencyContainer } from '../ports/DependencyContainer';
import { AnimationLottie } from './animation/AnimationLottie';
import { CarouselNative } from './carousels/CarouselNative';
import { ComponentCarouselImpl } from './carousels/ComponentCarouselImpl';
import { CategoryHeaderAnimated } from './categoryHeader/CategoryHeaderAnimated';
import { MapWithSliderNative } from './map/MapWithSliderNative';
import { PopUpPortal } from './notices/PopUpPortal';
import { BottomSheetGesture } from './sheets/BottomSheetGesture';
import { ExternalBottomSheetModal } from './sheets/ExternalBottomSheetModal';
import { BottomActionAnimated } from './sliders/BottomActionAnimated';
import { createWalkthroughSliderIntroLibrary } from './sliders/createWalkthroughSliderIntroLibrary';

/** The interface pieces that screens take from the container, the same in the application and in the catalogue. */
export const componentPorts = {
  Animation: AnimationLottie,
  BottomAction: BottomActionAnimated,
  BottomSheet: BottomSheetGesture,
  Carousel: CarouselNative,
  CategoryHeader: CategoryHeaderAnimated,
  ComponentCarousel: ComponentCarouselImpl,
  ExternalBottomSheet: ExternalBottomSheetModal,
  MapWithSlider: MapWithSliderNative,
  PopUp: PopUpPortal,
  WalkthroughSlider: createWalkthroughSliderIntroLibrary(),
} satisfies Partial<DependencyContainer>;
