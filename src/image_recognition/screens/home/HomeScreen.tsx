import { ScrollView, StatusBar, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { HomeScreenTestIds } from '@/image_recognition/components/testIds';
import { Header } from '@/image_recognition/screens/home/Header';
import { Styles } from '@/image_recognition/screens/home/HomeScreen.styles';
import { PhotoModeCard } from '@/image_recognition/screens/home/PhotoModeCard';
import { SelectedSurvey } from '@/image_recognition/screens/home/SelectedSurvey';
import { useHomeScreen } from '@/image_recognition/screens/home/useHomeScreen';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

/** Lets the promoter choose how to photograph the survey's modules. */
export function HomeScreen() {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const {
    formName,
    availableCameraModes,
    navigationToPhotoModeSufficient,
    navigationToPhotoModeInsufficient,
    navigationToPhotoModeHorizontal,
  } = useHomeScreen();
  const isAvailable = (mode: PhotoMode) => availableCameraModes.includes(mode);

  return (
    <ScrollView
      testID={HomeScreenTestIds.scrollView}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <StatusBar barStyle="dark-content" backgroundColor={theme.colors.background} />
      <Header />
      <SelectedSurvey formName={formName} />
      <View testID={HomeScreenTestIds.viewWrapper} style={styles.cards}>
        <View style={styles.row}>
          {isAvailable(PhotoMode.SUFFICIENT) && (
            <PhotoModeCard
              testID={HomeScreenTestIds.sufficientModeCard}
              title={Resources.RI_SUFFICIENT_RANGE}
              photoMode={PhotoMode.SUFFICIENT}
              onPress={navigationToPhotoModeSufficient}
            />
          )}
          {isAvailable(PhotoMode.INSUFFICIENT) && (
            <PhotoModeCard
              testID={HomeScreenTestIds.insufficientModeCard}
              title={Resources.RI_INSUFFICIENT_RANGE}
              photoMode={PhotoMode.INSUFFICIENT}
              onPress={navigationToPhotoModeInsufficient}
            />
          )}
        </View>
        {isAvailable(PhotoMode.HORIZONTAL) && (
          <PhotoModeCard
            isHorizontal
            testID={HomeScreenTestIds.horizontalModeCard}
            title={Resources.RI_CHEST_FREEZER}
            photoMode={PhotoMode.HORIZONTAL}
            onPress={navigationToPhotoModeHorizontal}
          />
        )}
      </View>
    </ScrollView>
  );
}
