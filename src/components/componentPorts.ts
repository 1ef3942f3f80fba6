import type { DependencyContainer } from '../ports/DependencyContainer';
import { AnimationLottie } from './animation/AnimationLottie';

/** The interface pieces that screens take from the container, the same in the application and in the catalogue. */
export const componentPorts: Partial<DependencyContainer> = {
  Animation: AnimationLottie,
};
