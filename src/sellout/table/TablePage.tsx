import { useState, type ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { PageMoves } from '@/sellout/table/usePagePosition';
import { createSignal } from '@/services/createSignal';

interface TablePageProps {
  children: ReactNode;
  testID?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A page of long tables, which draw only the rows that are in view or close to it. */
export function TablePage({ children, ...props }: TablePageProps) {
  const [moves] = useState(() => createSignal({}));
  const tellTables = () => moves.set({});
  return (
    <PageMoves value={moves}>
      <ScrollView
        {...props}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={tellTables}
        onContentSizeChange={tellTables}
      >
        {children}
      </ScrollView>
    </PageMoves>
  );
}
