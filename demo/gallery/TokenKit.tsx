import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import * as lineIcons from '@/ui/tokens/icons/lineIcons';
import {
  Avatar,
  Badge,
  BottomSheetActions,
  BottomSheetHeader,
  BottomSheetOverlay,
  Button,
  ButtonGroup,
  Checkbox,
  darkTheme,
  Dropdown,
  DummyComponent,
  HorizontalTabs,
  InputField,
  kestruneTheme,
  MetricsCard,
  Pagination,
  ProgressBar,
  Radio,
  SearchField,
  Tag,
  TextareaInputField,
  theme,
  ThemeProvider,
  Toggle,
  useTheme,
} from '@/ui/tokens/TokenKitIndex';
import { Sample, SAMPLE_WIDTH, sideBySide } from './Sample';
import { Section } from './Section';
import { Stage } from './Stage';

const themes = { theme, kestruneTheme, darkTheme };
const { PlusIcon, SearchLgIcon } = lineIcons;

/** The second design system, side by side in each of its themes. */
export function TokenKit() {
  return (
    <Section title="Second design system">
      {Object.entries(themes).map(([name, overrideTheme]) => (
        <ThemeProvider key={name} overrideTheme={overrideTheme}>
          <Sample name={name}>
            <Surface>
              <DummyComponent />
              <Buttons />
              <Fields />
              <Choices />
              <Figures />
              <Sheets />
              <View style={sideBySide}>
                {Object.entries(lineIcons).map(([icon, Icon]) => (
                  <Icon key={icon} color={overrideTheme.colors.textSecondary} />
                ))}
              </View>
            </Surface>
          </Sample>
        </ThemeProvider>
      ))}
    </Section>
  );
}

function Surface({ children }: { children: ReactNode }) {
  const { backgroundPrimary } = useTheme().colors;
  return <View style={[styles.surface, { backgroundColor: backgroundPrimary }]}>{children}</View>;
}

function Buttons() {
  const [period, setPeriod] = useState(0);
  const [page, setPage] = useState(1);
  const { textWhite } = useTheme().colors;
  return (
    <>
      {(['primary', 'secondary', 'link'] as const).map((variant) => (
        <View key={variant} style={sideBySide}>
          <Button variant={variant} label="Save" />
          <Button variant={variant} label="Save" loading loadingLabel="Saving" />
          <Button variant={variant} label="Save" disabled />
        </View>
      ))}
      <View style={sideBySide}>
        <Button iconOnly label="Add" icon={<PlusIcon size={20} color={textWhite} />} />
        <ButtonGroup
          items={['Day', 'Week', 'Year'].map((label, index) => ({
            label,
            selected: index === period,
            disabled: index === 2,
            onPress: () => setPeriod(index),
          }))}
        />
      </View>
      <Pagination
        currentPage={page}
        totalPages={3}
        onPreviousPage={() => setPage(page - 1)}
        onNextPage={() => setPage(page + 1)}
      />
    </>
  );
}

function Fields() {
  const [text, setText] = useState('Juice');
  const [flavour, setFlavour] = useState('');
  const field = { value: text, onChangeText: setText, helpIcon: true };
  return (
    <>
      <InputField {...field} label="Name" required hintText="As on the package" />
      <InputField {...field} error leadingIcon={<SearchLgIcon size={20} />} />
      <InputField {...field} disabled />
      <TextareaInputField {...field} label="Comment" minHeight={48} />
      <SearchField {...field} label="Search" />
      <Dropdown
        label="Flavour"
        placeholder="Select"
        value={flavour}
        onSelect={setFlavour}
        renderOptions={(choose) =>
          ['Grape', 'Lemon'].map((label) => (
            <Radio
              key={label}
              label={label}
              checked={label === flavour}
              onPress={() => choose(label)}
              style={styles.option}
            />
          ))
        }
      />
    </>
  );
}

function Choices() {
  const [isOn, setIsOn] = useState(true);
  const choice = { checked: isOn, onPress: () => setIsOn(!isOn) };
  return (
    <>
      <Checkbox {...choice} label="Cooled" supportingText="Up to 8 °C" />
      <Radio {...choice} focused label="Focused" />
      <View style={sideBySide}>
        <Checkbox {...choice} indeterminate />
        <Checkbox {...choice} disabled />
        <Radio {...choice} disabled />
        <Radio />
      </View>
      <Toggle value={isOn} onValueChange={setIsOn} label="Organic" />
      <Toggle value disabled accessibilityLabel="Disabled" />
    </>
  );
}

function Figures() {
  const [tab, setTab] = useState(0);
  return (
    <>
      <HorizontalTabs
        tabs={[{ label: 'Shops', badge: '12' }, { label: 'Products' }]}
        activeIndex={tab}
        onTabPress={setTab}
      />
      <View style={sideBySide}>
        {(['gray', 'brand', 'error', 'warning', 'success'] as const).map((variant) => (
          <Badge key={variant} variant={variant} label={variant} />
        ))}
      </View>
      <View style={sideBySide}>
        <Tag label="Drinks" />
        <Tag label="Drinks" count={3} />
        <Tag label="Drinks" closeable />
        <Avatar statusIcon="online" />
      </View>
      <ProgressBar progress={33.5} />
      <MetricsCard
        title="Sales"
        value="2,420"
        changePercent="4%"
        changeLabel="since May"
        trend="down"
        showFeaturedIcon
        showActions
      />
    </>
  );
}

/** The sheets start closed: an open sheet takes the focus, and the page would scroll to it. */
function Sheets() {
  return (
    <>
      <BottomSheetHeader
        type="Error"
        title="Delete the product line?"
        description="Its photos are deleted as well."
        showAlert
        alertText="3 photos"
      />
      <BottomSheetActions variant="destructive" />
      <Stage isOpenAtFirst={false} height={420}>
        {(isOpen, setIsOpen) => (
          <BottomSheetOverlay
            visible={isOpen}
            type="Info"
            title="Visit"
            pdv={{ name: 'Mercado Azul', address: 'Rua das Flores, 12' }}
            snapPoints={[320, 400]}
            onDismiss={() => setIsOpen(false)}
            onClose={() => setIsOpen(false)}
          />
        )}
      </Stage>
    </>
  );
}

const styles = StyleSheet.create({
  surface: {
    gap: Spacing.MEDIUM,
    width: SAMPLE_WIDTH,
    padding: Spacing.SMALL,
    overflow: 'hidden',
  },
  option: { marginHorizontal: Spacing.MEDIUM, marginBottom: Spacing.SMALL },
});
