import type { ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View, type DimensionValue } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { EmptyMedia } from '@/image_recognition/camera/tutorial/EmptyMedia';
import { Image } from '@/image_recognition/components/Image';
import { heightPercentageToDP, normalize } from '@/image_recognition/components/screenScale';
import { CameraTutorialModalTestIds } from '@/image_recognition/components/testIds';
import { WaitingResult } from '@/ui/components/results/Result';
import { Color } from '@/ui/theme/Color';

export interface CameraTutorialStepMediaProps {
  uri: string;
  width?: DimensionValue;
  height?: DimensionValue;
  resizeMode?: ImageContentFit;
}

/**
 * The height of the longest step's texts and buttons, for which the picture leaves room on a short
 * phone.
 */
const LONGEST_TEXTS = 430;
const HEIGHT = Math.max(
  normalize(100),
  Math.min(normalize(200), heightPercentageToDP('90%') - LONGEST_TEXTS),
);

/** A picture from the network, with views for the time it loads and for a failure. */
export const CameraTutorialStepMedia = (props: CameraTutorialStepMediaProps) => (
  // The key lets each new picture start as loading.
  <StepMedia key={props.uri} {...props} />
);

function StepMedia({
  uri,
  width = '100%',
  height = HEIGHT,
  resizeMode = 'cover',
}: CameraTutorialStepMediaProps) {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <EmptyMedia />;
  return (
    <View testID={CameraTutorialModalTestIds.mediaContainer} style={{ width, height }}>
      <Image
        source={{ uri }}
        contentFit={resizeMode}
        style={StyleSheet.absoluteFill}
        onError={() => setHasFailed(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={styles.loading}>
          <WaitingResult
            title={t(Resources.RI_RESULT_SCREEN_LOADING_PHOTO)}
            Icon={<ActivityIndicator color={Color.WHITE} size={22} />}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
