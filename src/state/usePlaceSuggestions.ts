import { useEffect, useState } from 'react';
import { useClock, useKeyboard, usePlaceAutocompleter } from '@/ports/accessors';
import type { PlacePrediction } from '@/ports/places';
import { useLeaving } from './hooks/useLeaving';
import { useNetworkContext } from './network';

/** Milliseconds without typing before a search. */
const PAUSE = 1000;

/** The places that fit a text, once the typing has paused, and again when a lost connection is back. */
export function usePlaceSuggestions(text: string) {
  const { clock } = useClock();
  const { keyboard } = useKeyboard();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { isConnected } = useNetworkContext();
  const { hasLeft } = useLeaving();
  const [suggestions, setSuggestions] = useState<PlacePrediction[]>([]);
  const [answered, setAnswered] = useState('');
  const [isLost, setIsLost] = useState(false);

  const [search] = useState(() => {
    let newest = '';
    const ask = async (typed: string) => {
      const found = await placeAutocompleter
        .search(typed)
        .catch((failure: unknown) => console.error('Place search failed:', String(failure)));
      if (newest !== typed) return;
      setAnswered(typed);
      setIsLost(!found);
      if (found) setSuggestions(found);
      // Makes room for them, or for the way to try again; without any, the person types on.
      if (typed && found?.length !== 0 && !hasLeft()) keyboard.dismiss();
    };
    const askAfterPause = clock.debounce((typed: string) => void ask(typed), PAUSE);
    return (typed: string) => {
      newest = typed;
      setAnswered('');
      askAfterPause(typed);
    };
  });
  useEffect(() => {
    if (isConnected) search(text);
  }, [search, text, isConnected]);

  const hasNone = suggestions.length === 0 && text !== '';
  return {
    suggestions,
    isAwaitingFirst: hasNone && text !== answered,
    /** With nothing to show. */
    hasFailed: hasNone && text === answered && isLost,
    searchAgain: () => search(text),
  };
}
