import { PresenceOption } from '@/image_recognition/results/details/status/PresenceOption';
import { ResultScreenPresenceLabel } from '@/image_recognition/state/enums/results';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { PresenceOption as Option } from '@/image_recognition/state/results/presence/PresenceOption';

export interface PresenceListProps {
  /** Those of the host's configuration. */
  customOptions: readonly Option[];
  onChange: (option: Option) => void;
}

export function PresenceList({ customOptions, onChange }: PresenceListProps) {
  const { PRESENT, OUT_OF_STOCK } = ResultScreenPresenceLabel;
  const options = [
    getPresenceFieldByLabel(PRESENT),
    getPresenceFieldByLabel(OUT_OF_STOCK),
    ...customOptions,
  ];
  // The host can name one text twice.
  return options.map((option, position) => (
    <PresenceOption key={position} data={option} onChange={onChange} />
  ));
}
