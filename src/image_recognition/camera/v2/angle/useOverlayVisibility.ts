import { useEffect, useRef, useState } from 'react';
import { cancelAnimation, Easing, withTiming, type SharedValue } from 'react-native-reanimated';
import type { AngleGuide } from '@/image_recognition/camera/v2/angle/getAngleGuide';
import { wrapAngle } from '@/image_recognition/camera/v2/angle/wrapAngle';
import type { AngleReading } from '@/image_recognition/state/records/CameraState';

export const FADE_ANIMATION_DURATION_MS = 220;
const IDEAL_FADE_OUT_DELAY_MS = 6000;
const ROTATION_ANIMATION_DURATION_MS = 45;
/** In degrees. No hand is quite still, so smaller movements don't count. */
const SMALLEST_MOVEMENT = 0.5;

type Timer = ReturnType<typeof setTimeout>;

/** The guide's state after the last reading. */
interface LastState {
  status?: AngleReading['status'];
  orientation?: string;
  /** The rotation from which the next movement is measured. */
  movement?: number;
  /**
   * The angle to which the line's centre is turning. It can pass 180 degrees, so that the line
   * always takes the shorter way.
   */
  rotation: number;
}

interface OverlayVisibilityOptions {
  reading: AngleReading | null;
  guide: AngleGuide;
  /** The rotation of the line's centre, in degrees. */
  rotation: SharedValue<number>;
}

/**
 * Turns the guide's line. Hides the guide when the phone is held quite wrongly, or has been held
 * still and correctly for a while.
 */
export function useOverlayVisibility({ reading, guide, rotation }: OverlayVisibilityOptions) {
  const { movementRotation, visualRotation, isPerfectlyAligned, isFarFromAlignment, orientation } =
    guide;
  const status = reading && (isFarFromAlignment ? 'OUT_OF_RANGE' : reading.status);
  const [targetOpacity, setTargetOpacity] = useState<0 | 1>(1);
  const [isRendered, setIsRendered] = useState(!!reading && reading.status !== 'OUT_OF_RANGE');
  const last = useRef<LastState>({ rotation: 0 });
  const timers = useRef<{ idle?: Timer; hide?: Timer }>({});

  useEffect(() => {
    const running = timers.current;
    const previous = last.current;
    if (status !== 'IDEAL') clearTimeout(running.idle);

    const show = () => {
      clearTimeout(running.hide);
      setIsRendered(true);
      setTargetOpacity(1);
    };
    const fadeOut = () => {
      clearTimeout(running.hide);
      setTargetOpacity(0);
      running.hide = setTimeout(() => setIsRendered(false), FADE_ANIMATION_DURATION_MS);
    };

    if (!status) {
      clearTimeout(running.hide);
      last.current = { rotation: previous.rotation };
      running.hide = setTimeout(() => setIsRendered(false), 0);
      return;
    }

    const hasTurned = previous.orientation !== undefined && previous.orientation !== orientation;
    const target = isPerfectlyAligned ? 0 : visualRotation;
    const nextRotation = previous.rotation + wrapAngle(target - previous.rotation);
    if (hasTurned) {
      cancelAnimation(rotation);
      rotation.set(target);
    } else {
      const duration = ROTATION_ANIMATION_DURATION_MS;
      rotation.set(withTiming(nextRotation, { duration, easing: Easing.linear }));
    }

    const movement = previous.movement ?? movementRotation;
    const hasMoved = Math.abs(wrapAngle(movementRotation - movement)) >= SMALLEST_MOVEMENT;
    last.current = {
      status,
      orientation,
      movement: hasMoved ? movementRotation : movement,
      rotation: hasTurned ? target : nextRotation,
    };

    const isNew = previous.status !== status;
    if (status === 'BAD') {
      show();
    } else if (status === 'OUT_OF_RANGE') {
      if (isNew) fadeOut();
    } else if (isNew || hasMoved || hasTurned) {
      clearTimeout(running.idle);
      show();
      running.idle = setTimeout(fadeOut, IDEAL_FADE_OUT_DELAY_MS);
    }
  }, [status, movementRotation, visualRotation, isPerfectlyAligned, orientation, rotation]);

  useEffect(() => {
    const running = timers.current;
    return () => {
      clearTimeout(running.idle);
      clearTimeout(running.hide);
    };
  }, []);

  return { targetOpacity, isRendered };
}
