import { useState } from 'react';
import {
  FilterButton,
  FilterGroup,
  OrderByCriteria,
  SearchInput,
} from '@/ui/filter/FilterKitIndex';
import type { FilterOption } from '@/ui/filter/FilterOption';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';

const CITIES = ['São Paulo', 'Campinas', 'Santos', 'Osasco', 'Sorocaba', 'Jundiaí', 'Barueri'];

export function Filters() {
  return (
    <Section title="Filter and sort">
      <Sample name="SearchInput">
        <SearchInput />
      </Sample>
      <Sample name="FilterButton" style={sideBySide}>
        <FilterButton />
        <FilterButton count={3} />
        <FilterButton count={100} />
        <FilterButton hideZeroCount={false} hideBorder />
      </Sample>
      <Sample name="FilterGroup, FilterList, ViewToggleButton">
        <Cities />
      </Sample>
      <Sample name="OrderByCriteria" style={[sideBySide, { gap: Spacing.HUGE }]}>
        <OrderByCriteria label="A-Z" text="Name" />
        <OrderByCriteria label={<PerfectStoreStar />} text="Score" selected />
      </Sample>
    </Section>
  );
}

function Cities() {
  const [cities, setCities] = useState<FilterOption[]>(() =>
    CITIES.map((title, id) => ({ id, title, focused: id === 1 })),
  );
  return <FilterGroup title="City" data={cities} onChange={setCities} />;
}
