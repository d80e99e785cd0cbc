import type { ReactNode } from 'react';
import {
  BottomSheetFooter,
  type BottomSheetFooterProps,
} from '@/image_recognition/results/sheets/BottomSheetFooter';
import { SheetLayout } from '@/image_recognition/results/sheets/SheetLayout';

interface ResultBottomSheetViewProps extends BottomSheetFooterProps {
  title: string;
  children: ReactNode;
}

export function ResultBottomSheetView({ title, children, ...footer }: ResultBottomSheetViewProps) {
  return (
    <SheetLayout title={title} onClose={footer.onClose} footer={<BottomSheetFooter {...footer} />}>
      {children}
    </SheetLayout>
  );
}
