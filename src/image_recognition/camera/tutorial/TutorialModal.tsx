import { StyleSheet, View } from 'react-native';
import { Content } from '@/image_recognition/camera/tutorial/card/Content';
import { Footer } from '@/image_recognition/camera/tutorial/card/Footer';
import { Header } from '@/image_recognition/camera/tutorial/card/Header';
import { InnerModal } from '@/image_recognition/camera/tutorial/card/InnerModal';
import { Media } from '@/image_recognition/camera/tutorial/card/Media';
import { Steps } from '@/image_recognition/camera/tutorial/card/Steps';
import { Title } from '@/image_recognition/camera/tutorial/card/Title';
import { TutorialModalTestIds } from '@/image_recognition/camera/tutorial/TutorialModalTestIds';
import {
  useTutorialModal,
  type Tutorial,
} from '@/image_recognition/camera/tutorial/useTutorialModal';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';

/** A tutorial in steps. It no longer appears once it has been seen to the end. */
export function TutorialModal(props: Tutorial) {
  const tutorial = useTutorialModal(props);
  if (!tutorial.visible) return null;

  const { currentStep, currentIndex, footer, onBack, onNext } = tutorial;
  return (
    <ModalWindow
      transparent
      visible
      animationType="fade"
      testID={TutorialModalTestIds.modal}
      onRequestClose={onBack}
    >
      <View style={styles.overlay}>
        <InnerModal
          footer={
            <Footer
              stepIndex={currentIndex}
              buttons={{ primary: footer.primaryButton, secondary: footer.secondaryButton }}
              onBack={onBack}
              onNext={onNext}
            />
          }
        >
          <Header>
            <Media>{currentStep.resource}</Media>
          </Header>
          <Row align="center" style={styles.title}>
            <Title>{currentStep.title}</Title>
            {tutorial.isCounterVisible && (
              <Steps current={tutorial.counterCurrent} total={tutorial.counterTotal} />
            )}
          </Row>
          <Content description={currentStep.description}>{currentStep.extraContent}</Content>
        </InnerModal>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  title: { gap: Spacing.SMALL, paddingHorizontal: Spacing.MEDIUM },
});
