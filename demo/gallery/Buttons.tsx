import {
  CustomButton,
  DangerButton,
  DangerCircleButton,
  DefaultButton,
  DefaultCircleButton,
  ModalSecondaryButton,
  PrimaryButton,
  PrimaryCircleButton,
  SecondaryButton,
  SecondaryCircleButton,
  SuccessButton,
  SuccessCircleButton,
  SyncButton,
  WarningButton,
  WarningCircleButton,
} from '@/ui/components/buttons/ButtonsIndex';
import { CoreButton } from '@/ui/components/buttons/CoreButton';
import { ChevronRight, Search, Upload } from '@/ui/icons/IconsIndex';
import { BodyText } from '@/ui/typography/TypographyIndex';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';

const labelled = {
  PrimaryButton,
  SecondaryButton,
  DefaultButton,
  SuccessButton,
  WarningButton,
  DangerButton,
  ModalSecondaryButton,
};
const round = {
  PrimaryCircleButton,
  SecondaryCircleButton,
  DefaultCircleButton,
  SuccessCircleButton,
  WarningCircleButton,
  DangerCircleButton,
};

export function Buttons() {
  return (
    <Section title="Buttons">
      {Object.entries(labelled).map(([name, Button]) => (
        <Sample key={name} name={name} style={sideBySide}>
          <Button>Save</Button>
          <Button disabled>Disabled</Button>
          <Button loading>Sending</Button>
        </Sample>
      ))}
      <Sample name="CoreButton, fills" style={sideBySide}>
        <CoreButton type="primary">Solid</CoreButton>
        <CoreButton type="primary" fill="outline">
          Outline
        </CoreButton>
        <CoreButton type="primary" fill="none">
          None
        </CoreButton>
      </Sample>
      <Sample name="CoreButton, sizes" style={sideBySide}>
        <CoreButton type="primary" size="small" Icon={<Upload />}>
          Small
        </CoreButton>
        <CoreButton type="primary" Icon={<Upload />}>
          Medium
        </CoreButton>
        <CoreButton type="primary" size="large" Icon={<Upload />}>
          Large
        </CoreButton>
      </Sample>
      <Sample name="CoreButton, shapes" style={sideBySide}>
        <CoreButton type="black">Default</CoreButton>
        <CoreButton type="black" shape="rounded">
          Rounded
        </CoreButton>
        <CoreButton type="outlineBlack" shape="flat">
          Flat
        </CoreButton>
      </Sample>
      <Sample name="CoreButton, the whole width">
        <CoreButton type="primary" block RightIcon={<ChevronRight />}>
          Next
        </CoreButton>
      </Sample>
      {Object.entries(round).map(([name, Button]) => (
        <Sample key={name} name={name} style={sideBySide}>
          <Button size="small">
            <Search width={16} height={16} />
          </Button>
          <Button>
            <Search />
          </Button>
          <Button size="large">
            <Search />
          </Button>
          <Button disabled>
            <Search />
          </Button>
          <Button loading>
            <Search />
          </Button>
        </Sample>
      ))}
      <Sample name="SyncButton" style={sideBySide}>
        <SyncButton />
        <SyncButton disabled />
      </Sample>
      <Sample name="CustomButton" style={sideBySide}>
        <CustomButton>
          <BodyText>Contents of the caller</BodyText>
        </CustomButton>
      </Sample>
    </Section>
  );
}
