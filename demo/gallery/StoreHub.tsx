import { ScoreTabs, WorkInProgress } from '@/point_of_sale/lists/StoreHubWidgetsIndex';
import { Sample } from './Sample';
import { Section } from './Section';

/** Components that no screen uses yet. */
export function StoreHub() {
  return (
    <Section title="Store Hub">
      <Sample name="ScoreTabs">
        <ScoreTabs onTabChange={() => {}} />
      </Sample>
      <Sample name="WorkInProgress">
        <WorkInProgress />
      </Sample>
    </Section>
  );
}
