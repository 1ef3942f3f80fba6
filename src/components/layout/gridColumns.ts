/** A name longer than this takes a second line, which stands in for the gap below. */
const LONGEST_NAME_ON_ONE_LINE = 10;

const hasLongName = (item: unknown) => {
  const { name } = Object(item) as { name?: unknown };
  return typeof name === 'string' && name.length > LONGEST_NAME_ON_ONE_LINE;
};

/** The items of each column, with the points of space below each. The grid reads row by row. */
export const toColumns = <Item>(items: Item[], columns: number, rowSpacing: number) =>
  Array.from({ length: columns }, (_, column) =>
    items
      .filter((_item, index) => index % columns === column)
      .map((item, position, all) => ({ item, gap: position === all.length - 1 || hasLongName(item) ? 0 : rowSpacing })),
  );
