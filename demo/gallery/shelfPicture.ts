const WIDTHS = [22, 30, 18, 26, 22, 34, 20];
const COLORS = ['#FF8212', '#4693F8', '#31C365', '#FBBF14', '#00B7C2'];

const products = [0, 1, 2].flatMap((shelf) =>
  WIDTHS.map((width, place) => {
    const left = 8 + WIDTHS.slice(0, place).reduce((sum, other) => sum + other + 4, 0);
    const color = COLORS[(shelf * 2 + place) % COLORS.length];
    return `<rect x="${left}" y="${14 + shelf * 50}" width="${width}" height="34" fill="${color}"/>`;
  }),
);
const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 212 160">
<rect width="212" height="160" fill="#443C63"/>${products.join('')}
<path d="M0 50h212M0 100h212M0 150h212" stroke="#E1E5EB" stroke-width="4"/></svg>`;

/** A drawn shelf, in place of a photo. */
export const shelfPicture = { uri: `data:image/svg+xml,${encodeURIComponent(svg)}` };
