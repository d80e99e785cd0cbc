export interface Size {
  width: number;
  height: number;
}

export interface FitOptions {
  /**
   * "contain" (default): the whole picture fits into the box; "cover": the picture fills the box and
   * may be larger; "stretch": the picture takes the shape of the box.
   */
  mode?: 'contain' | 'cover' | 'stretch';
  /** Never enlarges a picture. */
  onlyScaleDown?: boolean;
}

export interface ImageTransform {
  uri: string;
  /** The box for the turned picture. */
  box: Size;
  fit?: FitOptions;
  /** The clockwise turn in degrees; only quarter turns are possible. */
  rotate: number;
  format: 'JPEG' | 'PNG';
  /** The quality from 0 to 100. */
  quality: number;
  /** Keeps the picture's metadata, except for the orientation. */
  keepMeta?: boolean;
  /** The path of the copy; by default a new file in the cache folder. */
  outputPath?: string;
}

export interface TransformedImage extends Size {
  /** The new file's address. */
  uri: string;
  /** The size in bytes. */
  size: number;
}

/**
 * Makes a turned and fitted copy of a picture; the copy has no orientation tag. Android
 * turns the stored pixels, iOS the picture as its orientation tag shows it.
 */
export type TransformImage = (transform: ImageTransform) => Promise<TransformedImage>;
