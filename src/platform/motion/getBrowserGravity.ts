import { getBrowserPhone } from '@/platform/browserPhone';
import type { Vector } from '@/platform/motion/MotionSource';

export function getBrowserGravity(): Vector {
  const { turn, tilt } = getBrowserPhone().held;
  const [turned, tilted] = [turn, tilt].map((degrees) => (degrees * Math.PI) / 180);
  const upright = Math.cos(tilted);
  return {
    x: -Math.sin(turned) * upright,
    y: -Math.cos(turned) * upright,
    z: -Math.sin(tilted),
  };
}
