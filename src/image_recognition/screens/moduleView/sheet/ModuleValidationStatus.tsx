import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModuleValidationStatusTestIds } from '@/image_recognition/components/testIds';
import { getStatusStyle } from '@/image_recognition/screens/moduleView/sheet/getStatusStyle';
import { ModuleValidationStatusType } from '@/image_recognition/screens/moduleView/sheet/ModuleValidationStatusType';
import type { IconProps } from '@/ui/icons/IconProps';
import {
  CheckCircle,
  ExclamationCircleFillIcon,
  Warning,
} from '@/ui/icons/ImageRecognitionIconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ModuleValidationStatusProps {
  status: ModuleValidationStatusType;
  title: string;
  text: string;
}

const ICONS: Record<ModuleValidationStatusType, ComponentType<IconProps>> = {
  [ModuleValidationStatusType.CRITICAL]: ExclamationCircleFillIcon,
  [ModuleValidationStatusType.WARNING]: Warning,
  [ModuleValidationStatusType.SUCCESS]: CheckCircle,
};

export function ModuleValidationStatus({ status, title, text }: ModuleValidationStatusProps) {
  const { color, ...box } = getStatusStyle(status);
  const Icon = ICONS[status];
  return (
    <View
      testID={ModuleValidationStatusTestIds.container}
      accessibilityValue={{ text: `${title} - ${text}` }}
      style={styles.block}
    >
      <View style={[styles.box, box]}>
        <Icon width={20} height={20} color={color} />
        <View style={styles.texts}>
          <Text testID="status-title" style={[styles.title, { color }]}>
            {title}
          </Text>
          <BodyText testID="status-text" color={Color.CHARCOAL_GRAY}>
            {text}
          </BodyText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: Spacing.MEDIUM, backgroundColor: Color.WHITE },
  box: {
    flexDirection: 'row',
    gap: Spacing.SMALL,
    padding: Spacing.SMALL,
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flex: 1 },
  title: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 14, lineHeight: 20 },
});
