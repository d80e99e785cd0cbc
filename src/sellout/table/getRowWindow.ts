export interface RowWindow {
  /** The positions of the first row to draw and of the first one behind the drawn rows. */
  first: number;
  end: number;
  /** The height of all rows above and below the drawn ones. */
  above: number;
  below: number;
}

/** Rows are added and dropped in blocks, not one by one. */
const BLOCK = 8;
const USUAL_HEIGHT = 80;

interface Visible {
  rowKeys: string[];
  /** The heights of the rows drawn so far; all others count as high as these on average. */
  heights: ReadonlyMap<string, number>;
  /** The part of the table to draw, in points below the first row's top. */
  from: number;
  to: number;
}

export function getRowWindow({ rowKeys, heights, from, to }: Visible): RowWindow {
  const known = rowKeys.flatMap((key) => heights.get(key) ?? []);
  const average = known.length
    ? known.reduce((sum, height) => sum + height, 0) / known.length
    : USUAL_HEIGHT;

  const blocks: { end: number; top: number; bottom: number }[] = [];
  let bottom = 0;
  rowKeys.forEach((key, position) => {
    const top = bottom;
    bottom += heights.get(key) ?? average;
    const block = blocks[Math.floor(position / BLOCK)];
    if (block) Object.assign(block, { end: position + 1, bottom });
    else blocks.push({ end: position + 1, top, bottom });
  });

  const drawn = blocks.filter((block) => block.bottom > from && block.top < to);
  if (drawn.length === 0) {
    const isBelow = from >= bottom;
    const edge = isBelow ? rowKeys.length : 0;
    return { first: edge, end: edge, above: isBelow ? bottom : 0, below: isBelow ? 0 : bottom };
  }
  const last = drawn[drawn.length - 1];
  return {
    first: blocks.indexOf(drawn[0]) * BLOCK,
    end: last.end,
    above: drawn[0].top,
    below: bottom - last.bottom,
  };
}
