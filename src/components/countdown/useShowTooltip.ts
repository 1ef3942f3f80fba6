import { useState } from 'react';
import { useClock } from '@/ports/accessors';

interface ShowTooltip {
  /** What the press does besides showing the tooltip. */
  onTooltipButtonPress?: () => void;
  /** Milliseconds. */
  tooltipVisibilityDuration?: number;
}

/** Shows a tooltip for a while after a press. A second press does not lengthen the showing. */
export function useShowTooltip({ onTooltipButtonPress, tooltipVisibilityDuration = 2000 }: ShowTooltip = {}) {
  const { clock } = useClock();
  const [isVisibleTooltip, setIsVisibleTooltip] = useState(false);

  const handleTooltipButtonPress = async () => {
    setIsVisibleTooltip(true);
    onTooltipButtonPress?.();
    await clock.sleep(tooltipVisibilityDuration);
    setIsVisibleTooltip(false);
  };
  return { isVisibleTooltip, handleTooltipButtonPress };
}
