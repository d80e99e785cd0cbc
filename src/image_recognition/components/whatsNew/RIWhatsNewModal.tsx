import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { MediaPlaceholder } from '@/image_recognition/components/MediaPlaceholder';
import { RIWhatsNewModalTestIds } from '@/image_recognition/components/testIds';
import {
  WhatsNewModal,
  type WhatsNewModalProps,
} from '@/image_recognition/components/whatsNew/WhatsNewModal';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodySmallText, Headline4Text } from '@/ui/typography/TypographyIndex';

export interface RIWhatsNewModalProps extends Omit<WhatsNewModalProps, 'children'> {
  mediaSource: ComponentProps<typeof MediaPlaceholder>['source'];
  title: string;
  description: string;
}

/** An announcement with a picture or an animation. */
export function RIWhatsNewModal({
  mediaSource,
  title,
  description,
  ...props
}: RIWhatsNewModalProps) {
  const { theme } = useTheme();
  return (
    <WhatsNewModal {...props}>
      <View testID={RIWhatsNewModalTestIds.content}>
        <MediaPlaceholder source={mediaSource} />
        <Headline4Text
          testID={RIWhatsNewModalTestIds.title}
          color={theme.colors.extraBlack}
          style={styles.title}
        >
          {title}
        </Headline4Text>
        <View style={styles.description}>
          <BodySmallText testID={RIWhatsNewModalTestIds.description}>{description}</BodySmallText>
        </View>
      </View>
    </WhatsNewModal>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: Spacing.SMALL },
  description: { marginBottom: Spacing.MEDIUM },
});
