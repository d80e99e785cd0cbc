import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import {
  CameraTutorialStepMedia,
  type CameraTutorialStepMediaProps,
} from '@/image_recognition/camera/tutorial/CameraTutorialStepMedia';
import { ProtocolStepExtraContent } from '@/image_recognition/camera/tutorial/ProtocolStepExtraContent';
import type { TutorialStep } from '@/image_recognition/camera/tutorial/TutorialStep';
import { normalize } from '@/image_recognition/components/screenScale';
import { settings } from '@/platform/settings';
import { StarsIcon } from '@/ui/icons/ImageRecognitionIconsIndex';
import { Color } from '@/ui/theme/Color';

export const CAMERA_TUTORIAL_ID = 'ir.camera';

export const CameraTutorialStepId = {
  INTRO: 'ir.camera.intro',
  GUIDE_LINES: 'ir.camera.guide-lines',
  PROTOCOLS: 'ir.camera.protocols',
  ANGLE: 'ir.camera.angle',
  FOCUS_EXPOSURE: 'ir.camera.focus-exposure',
  ULTRAWIDE: 'ir.camera.ultrawide',
} as const;

export type CameraTutorialStepId = (typeof CameraTutorialStepId)[keyof typeof CameraTutorialStepId];

const showMedia = (file: string, look?: Omit<CameraTutorialStepMediaProps, 'uri'>) => (
  <CameraTutorialStepMedia
    uri={`${settings.tutorialMediaUrl}/images/tutorial/camera/${file}`}
    {...look}
  />
);

const next: TutorialStep['buttons'] = { primary: { type: 'black' } };

/** The steps, in the language that the app has when the camera first opens. */
export const cameraTutorialSteps: [CameraTutorialStepId, TutorialStep][] = [
  [
    CameraTutorialStepId.INTRO,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_INTRO_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_INTRO_DESCRIPTION),
      resource: showMedia('camera-start-tutorial.png', {
        height: normalize(100),
        resizeMode: 'contain',
      }),
      buttons: {
        primary: {
          label: i18n.t(Resources.RI_CAMERA_TUTORIAL_SEE_TIPS),
          icon: <StarsIcon color={Color.WHITE} />,
          type: 'primary',
        },
      },
    },
  ],
  [
    CameraTutorialStepId.GUIDE_LINES,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_GUIDE_LINES_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_GUIDE_LINES_DESCRIPTION),
      resource: showMedia('guideline.gif'),
      buttons: next,
    },
  ],
  [
    CameraTutorialStepId.ULTRAWIDE,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_ULTRAWIDE_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_ULTRAWIDE_DESCRIPTION),
      resource: showMedia('ultrawide.gif'),
      buttons: next,
    },
  ],
  [
    CameraTutorialStepId.ANGLE,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_ANGLE_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_ANGLE_DESCRIPTION),
      resource: showMedia('angle.gif'),
      buttons: next,
    },
  ],
  [
    CameraTutorialStepId.FOCUS_EXPOSURE,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_FOCUS_EXPOSURE_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_FOCUS_EXPOSURE_DESCRIPTION),
      resource: showMedia('exposure.gif'),
      buttons: next,
    },
  ],
  [
    CameraTutorialStepId.PROTOCOLS,
    {
      title: i18n.t(Resources.RI_CAMERA_TUTORIAL_PROTOCOLS_TITLE),
      description: i18n.t(Resources.RI_CAMERA_TUTORIAL_PROTOCOLS_DESCRIPTION),
      resource: showMedia('02-switch.gif'),
      extraContent: <ProtocolStepExtraContent />,
      buttons: { primary: { type: 'primary' } },
    },
  ],
];

/** Leaves out the step about the ultra-wide lens on phones that don't have this lens. */
export const getFilteredCameraTutorialSteps = (isUltraWideSupported: boolean): TutorialStep[] =>
  cameraTutorialSteps
    .filter(([id]) => isUltraWideSupported || id !== CameraTutorialStepId.ULTRAWIDE)
    .map(([, step]) => step);
