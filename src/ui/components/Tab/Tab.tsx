import { memo, useRef } from 'react';
import { FlatList, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';
import { TabItem } from '@/ui/components/Tab/TabItem';
import { tabOffset } from '@/ui/components/Tab/tabOffset';
import { useActiveTab } from '@/ui/components/Tab/useActiveTab';
import { useScrollToActiveTab } from '@/ui/components/Tab/useScrollToActiveTab';

interface TabProps {
  data: readonly TabEntry[];
  /** Space before the first tab and after the last. */
  offset?: number;
  initialTab?: string;
  gap?: number;
  style?: {
    container?: StyleProp<ViewStyle>;
    tabs?: StyleProp<ViewStyle>;
    tab?: StyleProp<ViewStyle>;
    /** The underline's colour of inactive tabs. */
    disabledBorderBottomColor?: string;
  };
  showScroll?: boolean;
  onChange: (key: string) => void;
}

export const Tab = memo(function Tab({
  data,
  offset,
  initialTab,
  gap = 0,
  style = {},
  showScroll = false,
  onChange,
}: TabProps) {
  const list = useRef<FlatList<TabEntry>>(null);
  const { activeTab, setActiveTab } = useActiveTab(data, initialTab);
  const { triggerInitialScroll } = useScrollToActiveTab(list, data, activeTab);

  const press = (key: string) => {
    setActiveTab(key);
    onChange(key);
  };

  return (
    <View style={style.container}>
      <FlatList
        ref={list}
        horizontal
        data={data}
        keyExtractor={({ key }) => key}
        showsHorizontalScrollIndicator={showScroll}
        contentContainerStyle={[{ gap, paddingHorizontal: offset }, style.tabs]}
        getItemLayout={(_, index) => ({
          index,
          length: tabOffset,
          offset: index * (tabOffset + gap),
        })}
        onLayout={triggerInitialScroll}
        renderItem={({ item }) => (
          <TabItem
            item={item}
            active={item.key === activeTab}
            onPress={() => press(item.key)}
            style={style.tab}
            disabledBorderBottomColor={style.disabledBorderBottomColor}
          />
        )}
      />
    </View>
  );
});
