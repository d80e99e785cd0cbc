import { Children, cloneElement, type ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';
import { Divider } from '@/ui/components/Divider';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface DividedViewProps extends ViewProps {
  divider?: ReactElement;
}

const defaultDivider = (
  <Divider
    style={{
      container: { margin: Spacing.MEDIUM },
      line: { backgroundColor: Color.BLACK_TRANSLUCID },
    }}
  />
);

/** A view with dividers between its children. */
export function DividedView({ divider = defaultDivider, children, ...props }: DividedViewProps) {
  const items = Children.toArray(children);
  return (
    <View {...props}>
      {items.flatMap((item, index) =>
        index < items.length - 1
          ? [item, cloneElement(divider, { key: `divider-${index}` })]
          : [item],
      )}
    </View>
  );
}
