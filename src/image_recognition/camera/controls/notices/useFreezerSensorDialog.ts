import { useContext, useEffect, useState } from 'react';
import { CameraCoverContext } from '@/image_recognition/camera/controls/notices/CameraCoverContext';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { isVisibleFreezerCameraDialog } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { useStoredBoolean } from '@/image_recognition/state/storage/useStoredBoolean';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { useSignal } from '@/services/useSignal';

const FIRST_WAIT_MS = 7_000;
const LONG_WAIT_MS = 10_000;

const log = auditLog([LoggerModules.IR_CAMERA]);

/**
 * The gravity sensor may be wrong about how the phone is held. After a while this asks whether to
 * stop using the sensor, and asks again after longer and longer waits.
 */
export function useFreezerSensorDialog() {
  const isWanted = useDeviceStore.use.shouldUseFreezerAccelerometer();
  const isRefused = useStoredBoolean(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER);
  const isSensorInUse = isWanted && !isRefused;
  const isCovered = useContext(CameraCoverContext);
  const isFreezerAsked = useSignal(isVisibleFreezerCameraDialog);
  /** The promoter sees the camera and is trying to hold the phone as the sensor wants it. */
  const isTrying = isSensorInUse && !isCovered && !isFreezerAsked;
  const [wait, setWait] = useState(FIRST_WAIT_MS);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (!isTrying) return;
    const timer = setTimeout(() => {
      log('Freezer accelerometer dialog shown');
      setIsOpen(true);
    }, wait);
    return () => {
      clearTimeout(timer);
      setIsOpen(false);
    };
  }, [isTrying, wait]);

  return {
    isOpen,
    /**
     * Starts the next wait. Its length must differ from the last one, since only a change restarts
     * the timer.
     */
    onCancel: () => setWait(wait < LONG_WAIT_MS ? Math.min(wait * 1.2, LONG_WAIT_MS) : wait + 1),
    onConfirm() {
      log('User disabled freezer accelerometer');
      keyValueStorage.set(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER, true);
    },
  };
}
