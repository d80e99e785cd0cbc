import { useState } from 'react';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

const log = auditLog([LoggerModules.IR_EDITING_RESULTS]);

export function useDiscardChangesDialog(leave: () => void) {
  const [visible, setVisible] = useState(false);
  return {
    visible,
    open: () => setVisible(true),
    onKeep: () => setVisible(false),
    onDiscard: () => {
      setVisible(false);
      log('User discarded changes in Result Details Screen');
      leave();
    },
  };
}
