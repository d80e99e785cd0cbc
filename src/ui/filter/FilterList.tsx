import { useCallback, useState } from 'react';
import { FilterChip } from '@/ui/components/FilterChip';
import { Row } from '@/ui/components/Row';
import type { FilterOption } from '@/ui/filter/FilterOption';
import { ViewToggleButton } from '@/ui/filter/ViewToggleButton';
import { useLatest } from '@/ui/hooks/useLatest';

export interface FilterListProps {
  data: FilterOption[];
  /** Gets the changed list, and whether any of its options is chosen. */
  onChange: (options: FilterOption[], isAnyFocused: boolean) => void;
  disabled?: boolean;
  onShowAllOrLessTogglePress?: (isShowingAll: boolean) => void;
}

const SHORT_LIST_LENGTH = 6;

/** A list of options. Only the first few show until the user asks for more. */
export function FilterList({
  data,
  onChange,
  disabled = false,
  onShowAllOrLessTogglePress,
}: FilterListProps) {
  const [isShowingAll, setIsShowingAll] = useState(false);
  const hasToggle = data.length > SHORT_LIST_LENGTH;
  // Without a toggle the list starts short again, since a new toggle begins with "View more".
  if (isShowingAll && !hasToggle) setIsShowingAll(false);

  const latest = useLatest({ data, onChange });
  // The same function at each drawing, so that a press draws only its own option anew: a list can
  // hold thousands.
  const pressOption = useCallback(
    (id: FilterOption['id']) => {
      const options = latest.current.data.map((option) =>
        option.id === id ? { ...option, focused: !option.focused } : { ...option },
      );
      const isAnyFocused = options.some(({ focused }) => focused);
      latest.current.onChange(options, isAnyFocused);
    },
    [latest],
  );

  return (
    <Row style={{ flexWrap: 'wrap' }}>
      {(isShowingAll ? data : data.slice(0, SHORT_LIST_LENGTH)).map(({ id, title, focused }) => (
        <FilterChip
          key={id}
          id={id}
          text={title}
          focus={focused}
          disabled={disabled}
          showIcon
          onPress={pressOption}
        />
      ))}
      {hasToggle && (
        <ViewToggleButton
          onPress={(willShowAll) => {
            onShowAllOrLessTogglePress?.(willShowAll);
            setIsShowingAll(willShowAll);
          }}
        />
      )}
    </Row>
  );
}
