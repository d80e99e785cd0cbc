import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import {
  HTMLViewerDialog,
  Mask,
  Modal,
  SlideUpModal,
  Tooltip,
} from '@/ui/components/ComponentsIndex';
import { DefaultButton } from '@/ui/components/buttons/ButtonsIndex';
import { OrderByModal } from '@/ui/filter/FilterKitIndex';
import type { SortCriterion } from '@/ui/filter/SortCriterion';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { BodyText, Headline5Text } from '@/ui/typography/TypographyIndex';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';
import { Stage } from './Stage';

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
      <Sample name="Tooltip" style={sideBySide}>
        {(['top', 'bottom', 'right'] as const).map((placement) => (
          <ExplainedWord key={placement} placement={placement} />
        ))}
      </Sample>
      <Sample name="SlideUpModal">
        <Stage isOpenAtFirst={false} height={80}>
          {(isOpen, setIsOpen) => (
            <SlideUpModal autoHeight isVisible={isOpen} onClose={() => setIsOpen(false)}>
              <Headline5Text align="center">As high as its content</Headline5Text>
            </SlideUpModal>
          )}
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

function ExplainedWord({ placement }: Pick<ComponentProps<typeof Tooltip>, 'placement'>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Tooltip
      isVisible={isOpen}
      content="Count all visible facings of the product, including those that are stacked."
      placement={placement}
      onClose={() => setIsOpen(false)}
      bubbleStyle={{ maxWidth: 188 }}
    >
      <DefaultButton onPress={() => setIsOpen(true)}>{placement}</DefaultButton>
    </Tooltip>
  );
}
