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

const FIRST_WAIT = 7_000;
const LONG_WAIT = 10_000;

const log = auditLog([LoggerModules.IR_CAMERA]);

/** Asks again and again, later each time, whether to do without a gravity sensor that misleads. */
export function useFreezerSensorDialog() {
  const isWanted = useDeviceStore.use.shouldUseFreezerAccelerometer();
  const isRefused = useStoredBoolean(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER);
  const isSensorInUse = isWanted && !isRefused;
  const isCovered = useContext(CameraCoverContext);
  const isFreezerAsked = useSignal(isVisibleFreezerCameraDialog);
  /** The promoter sees the camera, and tries to hold the phone as it needs it. */
  const isTrying = isSensorInUse && !isCovered && !isFreezerAsked;
  const [wait, setWait] = useState(FIRST_WAIT);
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
    /** Starts the next wait, which is never quite the same as the last one. */
    onCancel: () => setWait(wait < LONG_WAIT ? Math.min(wait * 1.2, LONG_WAIT) : wait + 1),
    onConfirm() {
      log('User disabled freezer accelerometer');
      keyValueStorage.set(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER, true);
    },
  };
}
