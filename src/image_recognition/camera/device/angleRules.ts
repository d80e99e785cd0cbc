import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { AngleReading } from '@/image_recognition/state/records/CameraState';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { Vector } from '@/platform/motion/MotionSource';
import { getErrorMessage } from '@/services/getErrorMessage';

export const AngleStatusEnum = {
  IDEAL: 'IDEAL',
  BAD: 'BAD',
  OUT_OF_RANGE: 'OUT_OF_RANGE',
} as const satisfies Record<AngleReading['status'], string>;

export type AngleStatusEnum = AngleReading['status'];

interface AngleConfig {
  /** The directions of gravity for a phone that is held as it should be. */
  targets: Vector[];
  /** In degrees: the phone is held well up to this angle from the nearest target. */
  idealThreshold: number;
  badThreshold: number;
}

const RIGHT: Vector = { x: 1, y: 0, z: 0 };
const LEFT: Vector = { x: -1, y: 0, z: 0 };
const UPRIGHT: Vector = { x: 0, y: -1, z: 0 };
const ON_BACK: Vector = { x: 0, y: 0, z: -1 };
const ON_GLASS: Vector = { x: 0, y: 0, z: 1 };

export const ANGLE_CONFIGS: Record<PhotoMode, AngleConfig> = {
  SUFFICIENT: { targets: [RIGHT, LEFT, UPRIGHT], idealThreshold: 5, badThreshold: 15 },
  INSUFFICIENT: { targets: [RIGHT, LEFT], idealThreshold: 5, badThreshold: 15 },
  HORIZONTAL: { targets: [ON_BACK, ON_GLASS], idealThreshold: 45, badThreshold: 65 },
};

/** A reading of the gravity sensor; `available` is false while there is no usable one. */
export interface SensorRecord extends Vector {
  available: boolean;
}

const toDegrees = (radians: number) => (radians * 180) / Math.PI;

export function normalizeVector({ x, y, z }: Vector): Vector | undefined {
  const length = Math.hypot(x, y, z);
  if (!Number.isFinite(length) || length === 0) return undefined;
  return { x: x / length, y: y / length, z: z / length };
}

/** The angle between two vectors, from 0 to 180 degrees; infinite when one vector has no length. */
export function angularDistance(first: Vector, second: Vector): number {
  const [one, other] = [normalizeVector(first), normalizeVector(second)];
  if (!one || !other) return Infinity;
  const cosine = one.x * other.x + one.y * other.y + one.z * other.z;
  return toDegrees(Math.acos(Math.min(Math.max(cosine, -1), 1)));
}

/** The same angle as a number above −180 and up to 180, rounded to one decimal. */
export function normalizeAngle(degrees: number): number {
  if (!Number.isFinite(degrees)) return 0;
  const turned = ((degrees + 180) % 360) - 180;
  const inRange = turned <= -180 ? turned + 360 : turned;
  // Adding 0 turns −0 into 0.
  return Math.round(inRange * 10) / 10 + 0;
}

/** Keeps rounding errors from pushing an angle over its limit. */
const TOLERANCE = 1e-6;

export function resolveAngleStatus(vector: Vector, config: AngleConfig): AngleStatusEnum {
  const distance = Math.min(...config.targets.map((target) => angularDistance(vector, target)));
  if (distance <= config.idealThreshold + TOLERANCE) return AngleStatusEnum.IDEAL;
  return distance <= config.badThreshold + TOLERANCE
    ? AngleStatusEnum.BAD
    : AngleStatusEnum.OUT_OF_RANGE;
}

/**
 * The phone's rotation in degrees: over a chest freezer how far the phone is from lying flat,
 * otherwise how far it is turned from landscape.
 */
export function resolveDeviceRotation({ x, y, z }: Vector, photoMode: PhotoMode): number {
  if (photoMode !== PhotoMode.HORIZONTAL) return normalizeAngle(toDegrees(Math.atan2(y, x)));
  const tilt = toDegrees(Math.atan2(Math.hypot(x, y), Math.abs(z)));
  return normalizeAngle((x || y) < 0 ? -tilt : tilt);
}

export function resolveDeviceAngleStatus(
  { available, x, y, z }: SensorRecord,
  photoMode: PhotoMode,
): AngleReading | undefined {
  const config: AngleConfig | undefined = ANGLE_CONFIGS[photoMode];
  if (!available || !config) return undefined;
  try {
    const vector = { x, y, z };
    return {
      rotation: resolveDeviceRotation(vector, photoMode),
      status: resolveAngleStatus(vector, config),
    };
  } catch (error) {
    auditLog(LoggerModules.IR_SENSORS).error(
      `Error resolving device angle status: ${getErrorMessage(error)}`,
    );
    return undefined;
  }
}
