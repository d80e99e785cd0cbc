import type { StandingDto } from '@/perfect_store/api/records/ScoreListDto';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';

export interface StandingRange {
  name: string;
  labelMobile: string;
  color: string;
  min: number;
  max: number;
}

export interface StandingRanges {
  critical: StandingRange;
  warning: StandingRange;
  perfect: StandingRange;
}

const unnamed = { labelMobile: '', color: '' };

export const defaultStanding: StandingRange = { ...unnamed, name: '', min: 0, max: 0 };

export const getDefaultStandingRanges = (): StandingRanges => ({
  critical: { ...unnamed, name: ScoreStatusTypes.CRITICAL, min: 0, max: 40 },
  warning: { ...unnamed, name: ScoreStatusTypes.WARNING, min: 40, max: 80 },
  perfect: { ...unnamed, name: ScoreStatusTypes.PERFECT, min: 80, max: 100 },
});

const rangeNames: Record<ScoreStatusTypes, keyof StandingRanges> = {
  [ScoreStatusTypes.CRITICAL]: 'critical',
  [ScoreStatusTypes.WARNING]: 'warning',
  [ScoreStatusTypes.PERFECT]: 'perfect',
};

export const isStandingNameValid = (name: string): name is ScoreStatusTypes =>
  Object.hasOwn(rangeNames, name);

const toRange = ({ name, labelMobile = '', color, start, end }: StandingDto): StandingRange => ({
  name,
  labelMobile,
  color,
  min: start,
  max: end,
});

export function parseStanding(id: number | undefined, standings: StandingDto[]): StandingRange {
  const standing = standings.find((candidate) => candidate.id === id);
  return standing ? toRange(standing) : defaultStanding;
}

/** If two standings are of the same kind, the later one counts. */
export function parseStandingRanges(standings: StandingDto[]): StandingRanges {
  const ranges = getDefaultStandingRanges();
  for (const standing of standings) {
    if (isStandingNameValid(standing.name)) ranges[rangeNames[standing.name]] = toRange(standing);
  }
  return ranges;
}
