import { useEffect, useState } from 'react';
import { finishResult } from '@/image_recognition/results/finish/finishResult';
import { SendEditResultStatus } from '@/image_recognition/results/finish/SendEditResultStatus';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { leaveImageRecognition } from '@/image_recognition/survey/finish/leaveImageRecognition';

const SUCCESS_MS = 2_000;

export function useResultFinishScreen() {
  const [sendState, setSendState] = useState<SendEditResultStatus>(SendEditResultStatus.LOADING);

  useEffect(() => {
    let isOpen = true;
    finishResult()
      .catch((error) => {
        auditLog([LoggerModules.IR_FINISH_SCREEN]).error(
          `Error on finishing result: ${stringifyForLog(error)}`,
        );
        return undefined;
      })
      .then((outcome) => {
        if (!isOpen) return;
        if (outcome) setSendState(outcome);
        else leaveImageRecognition();
      });
    return () => {
      isOpen = false;
    };
  }, []);

  useEffect(() => {
    if (sendState === SendEditResultStatus.LOADING) return;
    const timer = setTimeout(leaveImageRecognition, SUCCESS_MS);
    return () => clearTimeout(timer);
  }, [sendState]);

  return { sendState };
}
