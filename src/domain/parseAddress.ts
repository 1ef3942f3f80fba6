interface AddressParts {
  street?: string;
  number?: string;
  /** A text, or the chosen option of a select list. */
  colonyOrNeighborhood?: string | { value?: string } | null;
  city?: string;
  state?: string;
}

const followedBy = (part: string | undefined, separator: string) => (part ? part + separator : '');

/** "Hidalgo 15, Centro, Puebla, Puebla". An empty part takes its separator with it. */
export function parseAddress({ street, number, colonyOrNeighborhood: colony, city, state = '' }: AddressParts) {
  const neighborhood = typeof colony === 'string' ? colony : colony?.value;
  return (
    followedBy(street, ' ') + followedBy(number, ', ') + followedBy(neighborhood, ', ') + followedBy(city, ', ') + state
  );
}
