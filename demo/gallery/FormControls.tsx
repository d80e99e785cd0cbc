import { useState } from 'react';
import {
  Checkbox,
  ClearableSearchInput,
  DateButton,
  FilterChip,
  Input,
  Radio,
  Switch,
} from '@/ui/components/ComponentsIndex';
import { Calendar, Search } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';

export function FormControls() {
  return (
    <Section title="Form controls">
      <Sample name="Checkbox">
        <Checkbox label="Open" />
        <Checkbox label="Checked" checked />
        <Checkbox label="Read-only" checked readonly />
        <Checkbox label="Disabled" checked disabled />
      </Sample>
      <Sample name="Radio" style={{ gap: Spacing.SMALL }}>
        <Shelves />
        <Radio label="Read-only" value="" checked readonly />
        <Radio label="Disabled" value="" checked disabled />
      </Sample>
      <Sample name="Input" style={{ gap: Spacing.SMALL }}>
        <Input placeholder="Comment" />
        <Input placeholder="With an icon" Icon={<Search />} />
        <Input placeholder="With an icon behind" Icon={<Calendar />} rightIcon />
        <Input placeholder="Disabled" disabled />
      </Sample>
      <Sample name="ClearableSearchInput" style={{ gap: Spacing.SMALL }}>
        <StatefulSearch />
        <StatefulSearch light />
      </Sample>
      <Sample name="FilterChip" style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        <FilterChip id={1} text="Open" showIcon />
        <FilterChip id={2} text="Chosen" showIcon focus />
        <FilterChip id={3} text="Disabled" disabled />
        <FilterChip id={4} text="Both" showIcon focus disabled />
      </Sample>
      <Sample name="Switch" style={sideBySide}>
        <StatefulSwitch isOnAtFirst={false} />
        <StatefulSwitch isOnAtFirst />
      </Sample>
      <Sample name="DateButton" style={sideBySide}>
        <DateButton date="12 May 2025" />
      </Sample>
    </Section>
  );
}

function Shelves() {
  const [shelf, setShelf] = useState('Eye level');
  return ['Eye level', 'Bottom shelf'].map((name) => (
    <Radio
      key={name}
      label={name}
      value={name}
      checked={name === shelf}
      onChange={(_, value) => setShelf(value)}
    />
  ));
}

function StatefulSearch({ light }: { light?: boolean }) {
  const [text, setText] = useState(light ? 'milk' : '');
  return (
    <ClearableSearchInput
      value={text}
      onSearch={setText}
      placeholder="Search products"
      light={light}
    />
  );
}

function StatefulSwitch({ isOnAtFirst }: { isOnAtFirst: boolean }) {
  const [isOn, setIsOn] = useState(isOnAtFirst);
  return <Switch value={isOn} onValueChange={setIsOn} />;
}
