/**
 * The MD5 digest (RFC 1321) of up to 55 ASCII characters, which fit into one block; survey uids
 * need no more.
 */
export function md5(text: string): string {
  const block = new Uint32Array(16);
  const bytes = [...text].map((character) => character.charCodeAt(0)).concat(0x80);
  bytes.forEach((byte, index) => (block[index >> 2] |= byte << (8 * (index % 4))));
  block[14] = text.length * 8;

  let [a, b, c, d] = START;
  for (let step = 0; step < 64; step++) {
    const [mixed, position] = mix(step, b, c, d);
    const sum = (a + mixed + SINES[step] + block[position]) | 0;
    const shift = SHIFTS[step >> 4][step % 4];
    [a, b, c, d] = [d, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0, b, c];
  }

  const words = Uint32Array.of(a + START[0], b + START[1], c + START[2], d + START[3]);
  return Array.from(new Uint8Array(words.buffer), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
}

const START = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
const SINES = Array.from({ length: 64 }, (_, step) =>
  Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32),
);
const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];

/** Mixes three words as the step demands, and tells which word of the block the step adds. */
function mix(step: number, b: number, c: number, d: number): [number, number] {
  if (step < 16) return [(b & c) | (~b & d), step];
  if (step < 32) return [(d & b) | (~d & c), (5 * step + 1) % 16];
  if (step < 48) return [b ^ c ^ d, (3 * step + 5) % 16];
  return [c ^ (b | ~d), (7 * step) % 16];
}
