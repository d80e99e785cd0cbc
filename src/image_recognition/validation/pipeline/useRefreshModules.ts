import { useCallback, useRef, useState } from 'react';
import { useGetPreProcessResult } from '@/image_recognition/survey/prevalidation/validationHooks';
import { useModuleValidationStatus } from '@/image_recognition/validation/card/useModuleValidationStatus';
import { useSetUpValidation } from '@/image_recognition/validation/pipeline/useSetUpValidation';

/** Uploads failed modules again and asks for missing verdicts. */
export function useRefreshModules() {
  const { getNeeds, setUpValidation } = useSetUpValidation();
  const { setAllUploadErrorToNotProcessed } = useModuleValidationStatus();
  const { refreshAllSurveyPhotos } = useGetPreProcessResult();
  const [refreshing, setRefreshing] = useState(false);
  const isRunning = useRef(false);

  const onRefresh = useCallback(async (): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setRefreshing(true);
    try {
      await setAllUploadErrorToNotProcessed();
      if (getNeeds().canRefresh) await refreshAllSurveyPhotos();
      await setUpValidation();
    } finally {
      isRunning.current = false;
      setRefreshing(false);
    }
  }, [getNeeds, refreshAllSurveyPhotos, setAllUploadErrorToNotProcessed, setUpValidation]);

  return { refreshing, onRefresh };
}
