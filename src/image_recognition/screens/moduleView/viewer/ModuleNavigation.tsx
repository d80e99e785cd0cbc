import type { ComponentProps, ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import { Touchable } from '@/ui/components/Touchable';
import type { IconProps } from '@/ui/icons/IconProps';
import { ChevronLeft, ChevronRight, Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';

interface ModuleNavigationProps {
  hasPrev: boolean;
  hasNext: boolean;
  onPrev: () => void;
  onNext: () => void;
  onClose: () => void;
  chevronsAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
}

/** Buttons above the picture; touches beside them reach the picture. */
export function ModuleNavigation({
  hasPrev,
  hasNext,
  onPrev,
  onNext,
  onClose,
  chevronsAnimatedStyle,
}: ModuleNavigationProps) {
  const { t } = useTranslation();
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Animated.View pointerEvents="box-none" style={[styles.chevrons, chevronsAnimatedStyle]}>
        <View>
          {hasPrev && (
            <RoundButton
              testID={ModuleViewScreenTestIds.moduleNavigationPrevButton}
              label={t(Resources.BACK)}
              Icon={ChevronLeft}
              onPress={onPrev}
            />
          )}
        </View>
        {hasNext && (
          <RoundButton
            testID={ModuleViewScreenTestIds.moduleNavigationNextButton}
            label={t(Resources.TUTORIAL_MODAL_NEXT)}
            Icon={ChevronRight}
            onPress={onNext}
          />
        )}
      </Animated.View>
      <View style={styles.close}>
        <RoundButton
          testID={ModuleViewScreenTestIds.moduleNavigationCloseButton}
          label={t(Resources.EXIT)}
          Icon={Close}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

interface RoundButtonProps {
  testID: string;
  label: string;
  Icon: ComponentType<IconProps>;
  onPress: () => void;
}

function RoundButton({ testID, label, Icon, onPress }: RoundButtonProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={8}
      style={styles.button}
      onPress={onPress}
    >
      <Icon width={24} height={24} color={Color.WHITE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chevrons: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.MEDIUM,
  },
  close: { position: 'absolute', top: Spacing.MEDIUM, right: Spacing.MEDIUM },
  button: {
    ...ellipse(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.48)',
  },
});
