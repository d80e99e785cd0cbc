import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/image_recognition/camera/v2/toolbar/ActionButton';
import { AngleGuideBeaconAnchor } from '@/image_recognition/camera/v2/toolbar/AngleGuideBeaconAnchor';
import { useCameraSettingsMenu } from '@/image_recognition/camera/v2/toolbar/useCameraSettingsMenu';
import { Color } from '@/ui/theme/Color';

export function CameraSettingsMenuV2() {
  const { actions, toggleAction } = useCameraSettingsMenu();
  return (
    <View style={styles.row}>
      {actions.map((action) => {
        const { key, status, disabled } = action;
        const isActive = status === 'ON';
        const Button = key === 'angleGuide' ? AngleGuideBeaconAnchor : ActionButton;
        return (
          <Button
            key={key}
            action={action}
            isActive={isActive}
            color={isActive && !disabled ? Color.YELLOW_SOFT : Color.WHITE}
            onPress={() => toggleAction(key)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // 32 points between the buttons, less on a narrow phone.
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 160,
  },
});
