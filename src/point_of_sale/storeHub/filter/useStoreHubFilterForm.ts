import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import type { StoreHubRegion } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';

export interface RegionOption {
  id: number;
  /** The region's name; empty until the regions are loaded. */
  title: string;
  focused: boolean;
}

export interface StoreHubFilterForm {
  teamFilterCriteria: TeamFilterCriteria;
  regionals: RegionOption[];
}

interface InitialFilter {
  initialTeamFilterCriteria?: TeamFilterCriteria;
  initialRegionals?: number[];
}

const toOption = (id: number, title = '', focused = true): RegionOption => ({ id, title, focused });

export function useStoreHubFilterForm({
  initialTeamFilterCriteria = TeamFilterCriteria.ALL_TEAMS,
  initialRegionals = [],
}: InitialFilter = {}) {
  const { control, getValues, setValue } = useForm<StoreHubFilterForm>({
    defaultValues: {
      teamFilterCriteria: initialTeamFilterCriteria,
      regionals: initialRegionals.map((id) => toOption(id)),
    },
  });

  return useMemo(
    () => ({
      control,
      /** Offers these regions and marks those with the given ids as chosen. */
      setAvailableRegionals: (regions: StoreHubRegion[], chosenIds: number[]) =>
        setValue(
          'regionals',
          regions.map(({ id, name }) => toOption(id, name, chosenIds.includes(id))),
        ),
      /** Resets all choices; the regions remain as options. */
      clearAllValues: () => {
        setValue('teamFilterCriteria', TeamFilterCriteria.ALL_TEAMS);
        setValue(
          'regionals',
          getValues('regionals').map(({ id, title }) => toOption(id, title, false)),
        );
      },
      getAllValues: () => {
        const { teamFilterCriteria, regionals } = getValues();
        return {
          teamFilterCriteria,
          regionals: regionals.filter(({ focused }) => focused).map(({ id }) => id),
        };
      },
    }),
    [control, getValues, setValue],
  );
}
