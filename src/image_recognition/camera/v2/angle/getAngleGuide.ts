import { wrapAngle } from '@/image_recognition/camera/v2/angle/wrapAngle';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { AngleReading } from '@/image_recognition/state/records/CameraState';
import { Color } from '@/ui/theme/Color';

const PERFECT_ALIGNMENT_ROTATION_THRESHOLD = 1.5;
const HORIZONTAL_PERFECT_ALIGNMENT_ROTATION_THRESHOLD = 5;
/**
 * In degrees. Phones are rarely level over a chest freezer, so smaller angles don't turn the line.
 */
const HORIZONTAL_ROTATION_DEAD_ZONE = 45;
const MAX_VISIBLE_ROTATION_THRESHOLD = 35;
const HORIZONTAL_MAX_VISIBLE_ROTATION_THRESHOLD = 75;

/** The sensor's rotation of an upright phone is −90 degrees. */
const SENSOR_ROTATION_OFFSET = 90;
const ORIENTATION_DEGREES: Partial<Record<ScreenOrientation, number>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: 90,
  [ScreenOrientation.LANDSCAPE_RIGHT]: -90,
  [ScreenOrientation.PORTRAIT_UPSIDEDOWN]: 180,
};

/** The line's width as a share of the window's shorter side. */
const LINE_WIDTH_FACTORS = { portrait: 0.25, landscape: 0.3 };
const SIDE_WIDTH_FACTOR = 0.1;
const MIN_SIDE_WIDTH = 6;

interface AngleGuideInput {
  reading: AngleReading | null;
  protocol: PhotoMode;
  orientation: ScreenOrientation;
  /** The length of the window's shorter side. */
  shortSide: number;
}

/** The guide's look for the way in which the phone is held. */
export function getAngleGuide({ reading, protocol, orientation, shortSide }: AngleGuideInput) {
  const isFreezer = protocol === PhotoMode.HORIZONTAL;
  const guideOrientation = isFreezer ? ScreenOrientation.LANDSCAPE_LEFT : orientation;
  const movementRotation = reading ? getGuideRotation(reading.rotation, guideOrientation) : 0;
  const visualRotation = isFreezer ? leaveDeadZone(movementRotation) : movementRotation;
  const isIdeal = reading?.status === 'IDEAL';
  const isPerfectlyAligned =
    isIdeal &&
    Math.abs(visualRotation) <=
      (isFreezer
        ? HORIZONTAL_PERFECT_ALIGNMENT_ROTATION_THRESHOLD
        : PERFECT_ALIGNMENT_ROTATION_THRESHOLD);
  const isFarFromAlignment =
    Math.abs(movementRotation) >=
    (isFreezer ? HORIZONTAL_MAX_VISIBLE_ROTATION_THRESHOLD : MAX_VISIBLE_ROTATION_THRESHOLD);

  const isLandscape =
    guideOrientation === ScreenOrientation.LANDSCAPE_LEFT ||
    guideOrientation === ScreenOrientation.LANDSCAPE_RIGHT;
  const centerWidth = shortSide * LINE_WIDTH_FACTORS[isLandscape ? 'landscape' : 'portrait'];
  const sideWidth = Math.max(MIN_SIDE_WIDTH, centerWidth * SIDE_WIDTH_FACTOR);

  return {
    orientation: guideOrientation,
    movementRotation,
    visualRotation,
    isPerfectlyAligned,
    isFarFromAlignment,
    line: {
      width: isPerfectlyAligned ? centerWidth + 2 * sideWidth : centerWidth,
      height: isFreezer ? 3 : 2,
      color: isIdeal ? Color.YELLOW_400 : Color.WHITE,
    },
    sideWidth,
  };
}

export type AngleGuide = ReturnType<typeof getAngleGuide>;

/** How far the phone is from level as the promoter sees it, from −90 to 90 degrees. */
function getGuideRotation(sensorRotation: number, orientation: ScreenOrientation): number {
  const correction = ORIENTATION_DEGREES[orientation] ?? 0;
  const rotation = wrapAngle(sensorRotation + SENSOR_ROTATION_OFFSET - correction);
  if (!Number.isFinite(rotation)) return 0;
  // A line looks the same after half a turn.
  if (rotation > 90) return rotation - 180;
  return rotation < -90 ? rotation + 180 : rotation;
}

const leaveDeadZone = (rotation: number): number =>
  (rotation < 0 ? -1 : 1) * Math.max(0, Math.abs(rotation) - HORIZONTAL_ROTATION_DEAD_ZONE);
