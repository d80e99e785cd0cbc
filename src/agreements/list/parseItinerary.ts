/** The host gives the points of sale as a list or joined by commas. */
export function parseItinerary(itinerary: (number | string)[] | string | undefined): Set<number> {
  const pieces = typeof itinerary === 'string' ? itinerary.split(',') : (itinerary ?? []);
  return new Set(
    pieces
      .map((piece) => String(piece).trim())
      .filter((piece) => /^\d+$/.test(piece))
      .map(Number),
  );
}
