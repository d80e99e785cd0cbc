import type { ReactNode } from 'react';
import { SheetWindow } from '@/ui/components/SheetWindow';

interface SheetModalProps {
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
}

export const SheetModal = (props: SheetModalProps) => (
  <SheetWindow {...props} sheetStyle={{ maxHeight: '82%' }} testIDs={testIDs} />
);

const testIDs = { outside: 'modal-clickable-area', sheet: 'modal-content' };
