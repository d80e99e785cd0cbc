import type { ReactElement } from 'react';
import { DialogCard, type DialogButton } from '@/image_recognition/components/dialogs/DialogCard';
import { ConfirmationDialogTestIds } from '@/image_recognition/components/testIds';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ConfirmationDialogProps {
  title: string;
  /** A text, or a view with its own margin above the buttons. */
  description?: string | ReactElement;
  buttons: { confirm: DialogButton; cancel: DialogButton };
  orientation?: ScreenOrientation;
}

/** A yes-or-no question that is open as long as it is rendered. */
export function ConfirmationDialog({ description, ...props }: ConfirmationDialogProps) {
  return (
    <DialogCard {...props} testIDs={ConfirmationDialogTestIds}>
      {typeof description === 'object' ? (
        description
      ) : (
        <>
          <BodyText testID={ConfirmationDialogTestIds.description} color={Color.BLACK_800}>
            {description}
          </BodyText>
          <VGap medium />
        </>
      )}
    </DialogCard>
  );
}
