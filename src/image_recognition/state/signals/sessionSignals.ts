import { ScreenOrientation, SensorOrientation } from '@/image_recognition/state/enums/camera';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import type { UserParams } from '@/image_recognition/state/records/UserParams';
import { createSignal } from '@/services/createSignal';

/** The module under capture. */
export const currentModule = createSignal<CapturedModule | null>(null);
/** The survey's modules in the order in which they were captured. */
export const cameraPhotoModules = createSignal<CapturedModule[]>([]);
/** The module that is photographed again. */
export const moduleToEdit = createSignal<CapturedModule | null>(null);
export const irParams = createSignal<IRParams | null>(null);
export const userParams = createSignal<UserParams | null>(null);
export const currentSurveyPk = createSignal<string | null>(null);
/** Whether the survey's key came from the developer's configuration, not from the service. */
export const isSurveyPkMocked = createSignal(false);
export const expectedTotalModules = createSignal<number | null>(null);

/** Whether the next chest-freezer photo shows the same freezer. */
export const keepCurrentFreezerModule = createSignal(false);
export const isVisibleFreezerCameraDialog = createSignal(false);
export const lastFreezerIndex = createSignal(1);

export const hasTakenPhoto = createSignal(false);
export const userHasConfirmedTakenPhoto = createSignal(false);
export const userHasChangedPhotoMode = createSignal(false);
export const isVisibleThirdPhotoDialog = createSignal(false);
export const hasClosedThirdPhotoDialog = createSignal(false);
export const isVisibleDiscardPhotoDialog = createSignal(false);
export const userHasConfirmedDiscardPhoto = createSignal(false);

export const appOrientation = createSignal<ScreenOrientation>(ScreenOrientation.PORTRAIT);
export const sensorOrientation = createSignal<SensorOrientation>(SensorOrientation.UNKNOWN);

/** Whether the connection banner may show. */
export const isBannerViewVisible = createSignal(false);
export const isPromotionalTagsEnabled = createSignal(false);

export const irForegroundTraceId = createSignal<string | null>(null);
export const irBackgroundTraceId = createSignal<string | null>(null);
/** Cancels the work that belongs to the open screens. */
export const workForegroundAbortControllerSignal = createSignal<AbortController | null>(null);
