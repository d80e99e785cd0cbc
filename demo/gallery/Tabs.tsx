import { Tab } from '@/ui/components/ComponentsIndex';
import { tabOffset } from '@/ui/components/Tab/tabOffset';
import { Sample } from './Sample';
import { Section } from './Section';

const TITLES = ['Sales', 'Stock', 'Price', 'Shelf', 'Photos'];
const tabs = TITLES.map((title, index) => ({
  key: title,
  index,
  title,
  notification: title === 'Price' || title === 'Shelf',
}));

export function Tabs() {
  return (
    <Section title="Tabs">
      <Sample name="Tab" isWide>
        <Tab
          data={tabs}
          initialTab="Shelf"
          style={{ tab: { width: tabOffset } }}
          onChange={() => {}}
        />
      </Sample>
    </Section>
  );
}
