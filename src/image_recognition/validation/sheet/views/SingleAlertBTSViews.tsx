import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import {
  DangerBTSAlert,
  WarningBTSAlert,
} from '@/image_recognition/validation/alerts/BTSAlertCard';
import { HighlightedMessage } from '@/image_recognition/validation/alerts/HighlightedMessage';
import { ModuleAlert } from '@/image_recognition/validation/alerts/ModuleAlert';
import {
  AdvisedButton,
  SendAnywayButton,
} from '@/image_recognition/validation/sheet/views/SheetButtons';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

interface RetryPhotoBTSViewProps {
  count: number;
  total: number;
  backHandler: () => void;
}

interface SingleAlertProps extends RetryPhotoBTSViewProps {
  sendHandler: () => void;
}

interface SingleAlertViewProps {
  /** The title and the advice are translation keys. */
  title: string;
  advice: string;
  children: ReactNode;
  backHandler: () => void;
  /** Sends the photos as they are; absent if that isn't allowed. */
  sendHandler?: () => void;
}

function SingleAlertView({
  title,
  advice,
  children,
  backHandler,
  sendHandler,
}: SingleAlertViewProps) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: Spacing.MEDIUM }}>
      <SubtitleText color={Color.BLACK_800}>{t(title)}</SubtitleText>
      <View>{children}</View>
      <HighlightedMessage firstPart={t(Resources.RI_AFTER_SENT_NO_MORE_PHOTO_FOR_SURVEY)} />
      <AdvisedButton onPress={backHandler}>{t(advice)}</AdvisedButton>
      {sendHandler && (
        <SendAnywayButton color={Color.BLUE_500} onPress={sendHandler}>
          {t(Resources.RI_BUTTON_SEND_ANYWAY)}
        </SendAnywayButton>
      )}
    </View>
  );
}

export function RetryPhotoBTSView({ count, total, backHandler }: RetryPhotoBTSViewProps) {
  const { t } = useTranslation();
  return (
    <SingleAlertView
      title={Resources.RI_BOTTOM_SHEET_UPLOAD_ERROR}
      advice={Resources.RI_BUTTON_REDO_PHOTO}
      backHandler={backHandler}
    >
      <DangerBTSAlert
        title={t(Resources.RI_REJECTED_PHOTOS)}
        text={t(Resources.RI_ERROR_WHEN_LOADING_SOME_PHOTOS_CANT_BE_SENT)}
        count={count}
        total={total}
      />
    </SingleAlertView>
  );
}

export function ReprovedPhotoBTSView({ count, total, ...handlers }: SingleAlertProps) {
  const { t } = useTranslation();
  return (
    <SingleAlertView
      title={Resources.RI_REVIEW_PHOTO_ALERT}
      advice={Resources.RI_BUTTON_GO_BACK_TO_FIX}
      {...handlers}
    >
      <DangerBTSAlert
        title={t(Resources.RI_REJECTED_PHOTOS)}
        text={t(Resources.RI_GO_BACK_REPLACE_REJECTED_PHOTOS)}
        count={count}
        total={total}
      />
      <ModuleAlert />
    </SingleAlertView>
  );
}

export function PendingValidationBTSView({ count, total, ...handlers }: SingleAlertProps) {
  const { t } = useTranslation();
  return (
    <SingleAlertView
      title={Resources.RI_REVIEW_PHOTO_ALERT}
      advice={Resources.RI_BUTTON_WAIT_QUALITY_CHECK}
      {...handlers}
    >
      <ModuleAlert />
      <WarningBTSAlert
        title={t(Resources.RI_BOTTOM_SHEET_ALERT_TITLE_NO_CHECK_PHOTO)}
        text={t(Resources.RI_BOTTOM_SHEET_ALERT_TEXT_NO_CHECK_PHOTO)}
        count={count}
        total={total}
      />
    </SingleAlertView>
  );
}
