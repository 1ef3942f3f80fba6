import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { Location } from '@/domain/location';
import type { BillerCategoryType } from '@/domain/sales/vocabulary';
import type { PlaceAddress, PlaceMarker } from './places';

export interface AnimationProps {
  /** Animation data in the Lottie format. */
  source: object;
  /** Default: true. */
  autoPlay?: boolean;
  /** Milliseconds before it starts when it does not play by itself. */
  delay?: number;
  /** Default: true. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** New colours for single layers of the drawing. */
  colorFilters?: { keypath: string; color: string }[];
  testID?: string;
}

/** Open while `isVisible`; the marks and the backdrop only report through `onClose`. */
export interface BottomSheetProps {
  isVisible: boolean;
  /** What the body needs, in points. */
  height?: number;
  onClose?: () => void;
  label?: ReactNode;
  content: ReactElement | ComponentType;
  onFullScreen?: () => void;
  showLabel?: boolean;
  /** Persistent: no backdrop. */
  alwaysVisible?: boolean;
  disabledGesture?: boolean;
  /** Default: true. */
  showCloseButton?: boolean;
  labelContainerHeight?: number;
  /** The opening height, exactly. */
  initialModalHeightForce?: number;
  isLoading?: boolean;
  labelProps?: object;
  tablerIconProps?: object;
  animatedModalStyle?: StyleProp<ViewStyle>;
}

export interface ExternalBottomSheetHandle {
  present(): void;
  forceClose(): void;
}

export interface ExternalBottomSheetProps {
  refBottomSheet: Ref<ExternalBottomSheetHandle>;
  /** A loader stands in the place of the body. */
  isLoadingBodyData?: boolean;
  /** The sheet is gone, whatever closed it. */
  onDismiss?: () => void;
  loaderComponent?: ReactElement;
  /** Points or a percentage. */
  height?: number | string;
  content: ReactElement;
  snapPoints?: (number | string)[];
  onReady?: () => void;
}

export interface MapWithSliderProps {
  markers: PlaceMarker[];
  onPressCard?: (address: PlaceAddress) => void;
  onPressManualInsert?: () => void;
  showButtonConfirm?: boolean;
  onPressButtonConfirm?: (address: PlaceAddress, location: Location, index: number) => void;
  hideManualInsertButton?: boolean;
  textButtonConfirm?: string;
  hideSlider?: boolean;
  showOnlySelectedMarker?: boolean;
}

export interface CarouselProps {
  /** Picture addresses. */
  images: string[];
  cardStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  initialIndex?: number;
  /** Milliseconds between automatic page changes. */
  interval?: number;
  /** A press shows the pictures large. */
  zoom?: boolean;
  style?: StyleProp<ViewStyle>;
  carouselHeight?: number;
  indexSliderStyle?: StyleProp<ViewStyle>;
  /** A missing picture shows a placeholder. */
  defaultImage?: boolean;
}

export interface ComponentCarouselProps<Item = unknown> {
  data: Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  itemWidth?: number;
  inactiveScale?: number;
  spaceHeadTail?: number;
  spaceBetween?: number;
  firstItemAlignment?: 'center' | 'start';
  loop?: boolean;
  /** Milliseconds; it plays only while the screen has focus. */
  autoPlayInterval?: number;
  onPageChange?: (index: number) => void;
  showIndexSlider?: boolean;
  sliderWithBarsStyle?: boolean;
  sliderPosition?: 'in' | 'out';
  /** A spinner replaces the carousel. */
  isDataLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}
/** Draws items of any kind, so its own type stays open. */
export type ComponentCarousel = <Item>(props: ComponentCarouselProps<Item>) => ReactElement | null;

export interface CategoryHeaderProps {
  onGoBack: () => void;
  category: BillerCategoryType;
  hideIcon: boolean;
}

export interface BottomActionProps {
  onPress: () => void;
  show: boolean;
  translationToShow: number;
  translationToHide: number;
  squared?: boolean;
}

export interface WalkthroughSliderHandle {
  goToSlide(index: number): void;
}

export interface WalkthroughSliderProps<Slide extends { key: string } = { key: string }> {
  ref?: Ref<WalkthroughSliderHandle>;
  data: Slide[];
  renderItem: ComponentType<Slide>;
  renderNextButton?: () => ReactElement;
  showNextButton?: boolean;
  showDoneButton?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  onChangeSlide?: (index: number) => void;
}
export type WalkthroughSlider = <Slide extends { key: string }>(
  props: WalkthroughSliderProps<Slide>,
) => ReactElement | null;

export interface PopUpProps {
  visible: boolean;
  title: string;
  description: string;
  onContinue?: () => void;
}
