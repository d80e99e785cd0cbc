export interface RowWindow {
  /** The first row to draw, and the first one after them. */
  first: number;
  end: number;
  /** The room that the rows before and after them take. */
  above: number;
  below: number;
}

/** Rows are added and dropped in blocks, not one by one. */
const BLOCK = 8;
const USUAL_HEIGHT = 80;

interface Visible {
  rowKeys: string[];
  /** Of the rows that have been drawn; the others count as high as those on average. */
  heights: ReadonlyMap<string, number>;
  /** What to draw, in points below the first row's top. */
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
