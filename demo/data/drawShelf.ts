import { formatPrice } from './formatPrice';

interface ShelfProduct {
  draw: (product: ShelfProduct) => string;
  width: number;
  height: number;
  color: string;
  accent: string;
  price: number;
}

const BOARD = 320;
const RAIL = 34;
const GAP = 6;

/** A carton with a folded top, a screw cap and a fruit. */
const drawCarton = ({ width, height, color, accent }: ShelfProduct) => `
  <path d="M0 36L12 8H${width - 12}L${width} 36V${height}H0Z" fill="${color}"/>
  <path d="M12 8H${width - 12}L${width} 36H0Z" fill="#000" opacity=".14"/>
  <rect x="${width / 2 - 11}" width="22" height="16" rx="4" fill="#fff"/>
  <rect y="${height * 0.3}" width="${width}" height="26" fill="#fff" opacity=".92"/>
  <circle cx="${width / 2}" cy="${height * 0.68}" r="${width * 0.3}" fill="${accent}"/>
  <path d="M${width / 2} ${height * 0.68 - width * 0.3}q4 -18 22 -16q-4 16 -22 16" fill="#3D8B4A"/>
  <rect x="${width - 9}" y="36" width="9" height="${height - 36}" fill="#000" opacity=".1"/>`;

/** A bottle with a neck, a cap and a label round its belly. */
const drawBottle = ({ width, height, color, accent }: ShelfProduct) => {
  const [left, right] = [width / 2 - 11, width / 2 + 11];
  return `
  <path d="M${left} 14V40Q0 62 0 88V${height - 8}Q0 ${height} 8 ${height}H${width - 8}Q${width} ${height} ${width} ${height - 8}V88Q${width} 62 ${right} 40V14Z" fill="${color}"/>
  <rect x="${left - 3}" width="28" height="18" rx="4" fill="${accent}"/>
  <rect y="${height * 0.48}" width="${width}" height="${height * 0.3}" fill="#fff"/>
  <rect y="${height * 0.48 + 12}" width="${width}" height="${height * 0.3 - 24}" fill="${accent}"/>
  <rect x="8" y="76" width="7" height="${height - 96}" rx="3" fill="#fff" opacity=".4"/>`;
};

const PRODUCTS: ShelfProduct[] = [
  { draw: drawCarton, width: 86, height: 214, color: '#F28C28', accent: '#FFC56B', price: 9.49 },
  { draw: drawCarton, width: 86, height: 214, color: '#6C3F99', accent: '#B48BD9', price: 9.99 },
  { draw: drawBottle, width: 62, height: 196, color: '#A9D8EE', accent: '#1E78B4', price: 2.29 },
  { draw: drawBottle, width: 74, height: 232, color: '#F6C445', accent: '#D9532C', price: 12.9 },
  { draw: drawCarton, width: 64, height: 150, color: '#CFE3A1', accent: '#C63D3D', price: 4.29 },
  { draw: drawBottle, width: 62, height: 196, color: '#B7E3C0', accent: '#1F8A5B', price: 2.59 },
  { draw: drawBottle, width: 84, height: 240, color: '#C4E4F4', accent: '#27468F', price: 3.19 },
];

/** A drinks shelf as SVG. Each `view` shows other products and gaps. */
export function drawShelf(view = 0, width = 1200, height = 1600): string {
  const boards = Array.from({ length: Math.ceil(height / BOARD) }, (_, board) =>
    drawBoard(view + 2 * board, width, BOARD * (board + 1)),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <rect width="${width}" height="${height}" fill="#E9E4DA"/>${boards.join('')}</svg>`;
}

/** A board of the shelf with its products side by side and price tags on its rail. */
function drawBoard(view: number, width: number, bottom: number): string {
  const top = bottom - RAIL;
  let drawing = `<rect y="${bottom - BOARD}" width="${width}" height="26" fill="#000" opacity=".1"/>
  <rect y="${top}" width="${width}" height="${RAIL}" fill="#8A8F99"/>`;
  let left = 14;
  for (let place = 0; left < width; place += 1) {
    const product = PRODUCTS[(view * 3 + place) % PRODUCTS.length];
    const facings = 2 + ((view + place) % 3);
    const isSoldOut = (view * 5 + place) % 17 === 4;
    const step = product.width + GAP;
    for (let facing = 0; facing < facings && !isSoldOut; facing += 1) {
      drawing += `<g transform="translate(${left + facing * step} ${top - product.height})">${product.draw(product)}</g>`;
    }
    drawing += `<rect x="${left}" y="${top + 3}" width="92" height="${RAIL - 6}" rx="3" fill="#FFF6B8"/>
  <text x="${left + 46}" y="${top + 24}" font-family="sans-serif" font-size="19" font-weight="700" text-anchor="middle" fill="#222">${formatPrice(product.price)}</text>`;
    left += facings * step + 12;
  }
  return drawing;
}
