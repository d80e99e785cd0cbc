import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DefaultButton } from '@/ui/components/buttons/ButtonsIndex';
import { HTMLViewerDialog, Mask, Modal } from '@/ui/components/ComponentsIndex';
import { OrderByModal } from '@/ui/filter/FilterKitIndex';
import type { SortCriterion } from '@/ui/filter/SortCriterion';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';
import { Sample } from './Sample';
import { Section } from './Section';

const criteria: SortCriterion[] = [
  { id: 'name', label: 'A-Z', text: 'Name', focused: false },
  { id: 'score', label: <PerfectStoreStar />, text: 'Score', focused: true },
];
const actions = ['Send', 'Save for later', 'Discard'].map((label) => ({ label, onPress() {} }));

export function Overlays() {
  const { t } = useTranslation();
  const notice = { html: t(Resources.PRIVACY_NOTICE_HTML_TEXT) };
  return (
    <Section title="Overlays">
      <Sample name="Modal">
        <Stage>
          {(isOpen, setIsOpen) => (
            <Modal title="Send the survey?" visible={isOpen} actions={actions} onPress={setIsOpen}>
              <BodyText>Its photos are sent as soon as there is a connection.</BodyText>
            </Modal>
          )}
        </Stage>
      </Sample>
      <Sample name="OrderByModal">
        <Stage>
          {(isOpen, setIsOpen) =>
            isOpen && (
              <OrderByModal data={criteria} onPress={() => setIsOpen(false)} onClose={setIsOpen} />
            )
          }
        </Stage>
      </Sample>
      <Sample name="Mask">
        <Stage>
          {(isOpen, setIsOpen) => <Mask visible={isOpen} allowClose onPress={setIsOpen} />}
        </Stage>
      </Sample>
      <Sample name="HTMLViewerDialog">
        <Stage isOpenAtFirst={false}>
          {(isOpen, setIsOpen) => (
            <HTMLViewerDialog visible={isOpen} msg={notice} onClose={() => setIsOpen(false)} />
          )}
        </Stage>
      </Sample>
    </Section>
  );
}

interface StageProps {
  isOpenAtFirst?: boolean;
  children: (isOpen: boolean, setIsOpen: (isOpen: boolean) => void) => ReactNode;
}

/** A small screen for the overlay to lie on, with a button that opens it again. */
function Stage({ isOpenAtFirst = true, children }: StageProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View style={styles.stage}>
      <DefaultButton onPress={() => setIsOpen(true)}>Open</DefaultButton>
      {children(isOpen, setIsOpen)}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    height: 300,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Color.BLACK_75,
  },
});
