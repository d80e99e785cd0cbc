import { memo, useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { getFreezerPhotos } from '@/image_recognition/survey/photos/updateModulesIndex';
import { PhotoCard } from '@/image_recognition/validation/card/PhotoCard';
import { CardPager } from '@/image_recognition/validation/carousel/CardPager';
import {
  canDeleteModule,
  canEditModule,
  getLabelTitle,
} from '@/image_recognition/validation/carousel/moduleRules';
import { useSignal } from '@/services/useSignal';

/** The survey's modules, with a card for each. */
export const PhotosCarousel = memo(function PhotosCarousel() {
  const { t } = useTranslation();
  const modules = useSignal(cameraPhotoModules);
  const { isConnected } = useNetworkManager();

  const renderCard = useCallback(
    (module: CapturedModule, index: number) => {
      const { id, photos, protocol, validationStatus, validationProblems, jobPk } = module;
      const labels = { module: t(Resources.RI_MODULE), freezer: t(Resources.RI_FREEZER_LABEL) };
      const isFreezer = protocol === PhotoMode.HORIZONTAL;
      return (
        <PhotoCard
          id={id}
          photos={photos}
          protocol={protocol}
          validationStatus={validationStatus}
          validationProblems={validationProblems}
          jobPk={jobPk}
          index={index}
          title={getLabelTitle(module, modules, labels)}
          canEdit={canEditModule(module, modules)}
          canDelete={canDeleteModule(module)}
          groupPhotos={isFreezer ? getFreezerPhotos(modules, module).length : 0}
          isConnected={isConnected}
        />
      );
    },
    [isConnected, modules, t],
  );

  // When a module is added, deleted or replaced at the end, a new carousel opens on its last card.
  const identity = `${modules.length}-${modules.at(-1)?.id ?? 'none'}`;
  return <CardPager key={identity} modules={modules} renderCard={renderCard} />;
});
