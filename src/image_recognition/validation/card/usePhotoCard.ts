import { useCallback } from 'react';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { cameraPhotoModules, moduleToEdit } from '@/image_recognition/state/signals/sessionSignals';
import { useGetPreProcessResult } from '@/image_recognition/survey/prevalidation/validationHooks';
import { getDisapprovedReasons } from '@/image_recognition/validation/card/getDisapprovedReasons';
import { usePhotoModuleDelete } from '@/image_recognition/validation/card/usePhotoModuleDelete';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/**
 * The fields that a card shows. Passed one by one, because a module's record can change in place.
 */
export type ShownModule = Pick<
  CapturedModule,
  'id' | 'photos' | 'protocol' | 'validationStatus' | 'validationProblems' | 'jobPk'
>;

export function usePhotoCard(shown: ShownModule, isConnected: boolean) {
  const { id, photos, protocol, validationStatus, validationProblems, jobPk } = shown;
  const { navigate } = useStackNavigation();
  const deleteModule = usePhotoModuleDelete();
  const { requestPreProcessResult } = useGetPreProcessResult();

  const onPhotoPress = useCallback(
    () =>
      navigate(NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW, {
        imagesUri: photos.map(({ uri }) => uri),
      }),
    [navigate, photos],
  );
  const onEdit = useCallback(() => {
    const module = getModule(id);
    if (!module) return;
    moduleToEdit.set(module);
    navigate(NavigationRoutes.IMAGE_RECOGNITION_CAMERA, { mode: protocol });
  }, [id, navigate, protocol]);
  const onDelete = useCallback(async () => {
    const module = getModule(id);
    if (module) await deleteModule(module);
  }, [deleteModule, id]);
  const onRefreshValidation = useCallback(() => {
    if (jobPk) void requestPreProcessResult({ jobPk });
  }, [jobPk, requestPreProcessResult]);

  return {
    disapprovedReasons: getDisapprovedReasons(validationProblems),
    canRefreshValidation:
      isConnected && !!jobPk && validationStatus === ValidationStatus.PROCESSING,
    onPhotoPress,
    onEdit,
    onDelete,
    onRefreshValidation,
  };
}

const getModule = (id: string) => cameraPhotoModules.get().find((module) => module.id === id);
