export interface Size {
  width: number;
  height: number;
}

export interface FitOptions {
  /**
   * "contain" (when absent): the picture lies in the box; "cover": it fills the box and may reach
   * out of it; "stretch": it takes the shape of the box.
   */
  mode?: 'contain' | 'cover' | 'stretch';
  /** A picture that is small enough stays as it is. */
  onlyScaleDown?: boolean;
}

export interface ImageTransform {
  uri: string;
  /** The turned picture is fitted to this box. */
  box: Size;
  fit?: FitOptions;
  /** In degrees, clockwise: quarter turns only. */
  rotate: number;
  format: 'JPEG' | 'PNG';
  /** 0 to 100. */
  quality: number;
  /** Keeps what the picture tells about its making, but for its orientation. */
  keepMeta?: boolean;
  /** A new file in the cache folder when absent. */
  outputPath?: string;
}

export interface TransformedImage extends Size {
  /** The new file's address. */
  uri: string;
  /** In bytes. */
  size: number;
}

/**
 * Makes a turned and fitted copy of a picture that is upright without an orientation tag. Android
 * turns the pixels as the camera stored them, iOS the picture as its orientation tag shows it.
 */
export type TransformImage = (transform: ImageTransform) => Promise<TransformedImage>;
