export interface FlingEvents {
  /** A person has taken hold of the list. */
  onDrag?: () => void;
  /** The list goes on by itself. */
  onStart?: () => void;
  /** The list has come to rest, also after it was sent somewhere. */
  onEnd?: () => void;
}
