import type { WalkthroughSlider } from '../../ports/components';

export const createWalkthroughSliderIntroLibrary = (): WalkthroughSlider => () => null;
