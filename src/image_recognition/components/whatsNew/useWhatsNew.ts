import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import type { WhatsNewKey } from '@/image_recognition/components/whatsNew/WhatsNewKey';
import type { WhatsNewModalType } from '@/image_recognition/components/whatsNew/WhatsNewModalType';
import { disable, startShow } from '@/image_recognition/components/whatsNew/whatsNewState';

/** Decides whether an announcement is shown, and animates its card. */
export function useWhatsNew(modalKey: WhatsNewKey, type: WhatsNewModalType, maxShowCount?: number) {
  const [shouldShow, setShouldShow] = useState(false);
  const [dontShowAgain, setDontShowAgain] = useState(false);
  const { width, height } = useWindowDimensions();
  const presence = useSharedValue(0);

  useEffect(() => {
    // `startShow` counts the show in the phone's storage, so it must not run during rendering.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setShouldShow(startShow({ key: modalKey, type, maxShowCount }));
  }, [modalKey, type, maxShowCount]);

  useEffect(() => {
    if (shouldShow) presence.set(withDelay(500, withTiming(1, { duration: 300 })));
  }, [shouldShow, presence]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ scale: presence.get() }],
  }));

  const landscapeWidth = widthPercentageToDP('90');
  return {
    shouldShow,
    dismiss: () => {
      if (dontShowAgain) disable({ key: modalKey, type, maxShowCount });
      setShouldShow(false);
    },
    dontShowAgain,
    toggleDontShowAgain: setDontShowAgain,
    animatedStyle,
    landscapeStyle:
      width > height
        ? { width: landscapeWidth, maxWidth: Math.min(landscapeWidth, 900) }
        : undefined,
  };
}
