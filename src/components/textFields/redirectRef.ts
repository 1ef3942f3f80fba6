import type { Ref } from 'react';

/** A receiver that hands an element on to any kind of reference. */
export const redirectRef =
  <T>(reference?: Ref<T>) =>
  (element: T | null) => {
    if (typeof reference === 'function') reference(element);
    else if (reference) reference.current = element;
  };
