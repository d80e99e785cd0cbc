/** 0 is a coordinate like any other. */
export const hasLatLong = (latitude?: number | null, longitude?: number | null): boolean =>
  latitude != null && longitude != null;
