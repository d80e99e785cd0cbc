import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Image } from '@/image_recognition/components/Image';
import { WaitingResult } from '@/ui/components/results/ResultsIndex';
import { Color } from '@/ui/theme/Color';

interface CarouselItemProps {
  item: string;
  /** Called with the photo's height divided by its width. */
  onShape: (ratio: number) => void;
}

/** One page of the carousel; blank if the photo can't be loaded. */
export function CarouselItem({ item, onShape }: CarouselItemProps) {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <Image
        source={{ uri: item }}
        contentFit="contain"
        style={styles.photo}
        onLoad={({ source }) => {
          setIsLoading(false);
          onShape(source.height / source.width);
        }}
        onError={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <WaitingResult
            fullpage
            description={t(Resources.RI_RESULT_SCREEN_LOADING_PHOTO)}
            Icon={<ActivityIndicator color={Color.WHITE} size={22} />}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  photo: { width: '100%', height: '100%' },
});
