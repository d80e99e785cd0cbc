import type { ComponentType } from 'react';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { isBannerViewVisible } from '@/image_recognition/state/signals/sessionSignals';
import {
  NoConnectionBanner,
  NoServerResponseBanner,
  SlowConnectionBanner,
} from '@/image_recognition/validation/banner/banners';
import {
  BannerType,
  getConnectionStatusUseCase,
} from '@/image_recognition/validation/banner/BannerType';
import { useSignal } from '@/services/useSignal';

const banners: Record<BannerType, ComponentType | null> = {
  [BannerType.SUCCESS]: null,
  [BannerType.NO_CONNECTION]: NoConnectionBanner,
  [BannerType.SLOW_CONNECTION]: SlowConnectionBanner,
  [BannerType.NO_SERVER_RESPONSE]: NoServerResponseBanner,
};

/** Covers the top of the photo validation when the photos can't be checked. */
export function BannerView() {
  const isVisible = useSignal(isBannerViewVisible);
  const { isConnected } = useNetworkManager();
  const Banner = banners[getConnectionStatusUseCase({ isConnected })];
  return isVisible && Banner && <Banner />;
}
