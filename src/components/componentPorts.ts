import { createElement, type ComponentType } from 'react';
import type { DependencyContainer } from '@/ports/DependencyContainer';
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

/** A piece, and the libraries that it stands on, are loaded when it is first drawn. */
const later = <C extends ComponentType<any>>(piece: () => C) =>
  function Later(props: object) {
    return createElement(piece(), props);
  } as C;

/** The interface pieces that screens take from the container, the same in the application and in the catalogue. */
export const componentPorts = {
  Animation: later(() => AnimationLottie),
  BottomAction: later(() => BottomActionAnimated),
  BottomSheet: later(() => BottomSheetGesture),
  Carousel: later(() => CarouselNative),
  CategoryHeader: later(() => CategoryHeaderAnimated),
  ComponentCarousel: later(() => ComponentCarouselImpl),
  ExternalBottomSheet: later(() => ExternalBottomSheetModal),
  MapWithSlider: later(() => MapWithSliderNative),
  PopUp: later(() => PopUpPortal),
  WalkthroughSlider: createWalkthroughSliderIntroLibrary(),
} satisfies Partial<DependencyContainer>;
