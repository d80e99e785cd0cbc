export const PAGE_LENGTH = 5;

/** In order; the last page may hold fewer. */
export const splitIntoPages = <Item>(items: Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / PAGE_LENGTH) }, (_, page) =>
    items.slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH),
  );

/** The page that shows most; 0 as long as nothing is laid out. */
export const getNearestPage = (offset: number, pageWidth: number): number =>
  pageWidth > 0 ? Math.round(offset / pageWidth) : 0;
