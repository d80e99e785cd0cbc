import { useTranslation } from 'react-i18next';
import { TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { keyboardAware } from '@/platform/keyboardAware';
import { getOptionsForField, OTHER_OPTION_VALUE } from '@/product_line_register/getOptionsForField';
import { OptionsDropdown } from '@/product_line_register/OptionsDropdown';
import { styles } from '@/product_line_register/ProductLineRegisterScreen.styles';
import {
  MOCK_BRANDS,
  MOCK_CATEGORIES,
  MOCK_CUSTOM_FIELDS,
} from '@/product_line_register/sampleLists';
import { SectionHeader } from '@/product_line_register/SectionHeader';
import { useProductLineRegisterScreen } from '@/product_line_register/useProductLineRegisterScreen';
import { BarCodeScanner } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Button, InputField, spacing, ThemeProvider } from '@/ui/tokens/TokenKitIndex';

const MAX_NAME_LENGTH = 50;

/** Shows how a product line will be registered; nothing is sent yet, and nothing scanned. */
export function ProductLineRegisterScreen() {
  const { t } = useTranslation();
  const form = useProductLineRegisterScreen();
  const barcodeLabel = t(Resources.PRODUCT_LINE_REGISTER_LABEL_BARCODE);

  return (
    <ThemeProvider>
      <keyboardAware.Provider>
        <SafeAreaView style={styles.screen}>
          <keyboardAware.ScrollView
            keyboardShouldPersistTaps="handled"
            bottomOffset={spacing.xl}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            <SectionHeader title={t(Resources.PRODUCT_LINE_REGISTER_SECTION_DATA)} />
            <InputField
              label={t(Resources.PRODUCT_LINE_REGISTER_LABEL_NAME)}
              required
              value={form.name}
              onChangeText={form.setName}
              inputProps={{ maxLength: MAX_NAME_LENGTH }}
              style={styles.field}
            />
            <OptionsDropdown
              label={t(Resources.PRODUCT_LINE_REGISTER_LABEL_BRAND)}
              options={MOCK_BRANDS}
              selected={form.brand}
              onSelect={form.setBrand}
            />
            <OptionsDropdown
              label={t(Resources.PRODUCT_LINE_REGISTER_LABEL_CATEGORY)}
              options={MOCK_CATEGORIES}
              selected={form.category}
              onSelect={form.setCategory}
            />
            <View style={styles.barcodeRow}>
              <InputField
                label={barcodeLabel}
                value={form.barcode}
                onChangeText={form.setBarcode}
                inputProps={{ keyboardType: 'numeric' }}
                style={[styles.field, styles.barcode]}
              />
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={barcodeLabel}
                hitSlop={10}
                style={styles.scanner}
              >
                <BarCodeScanner color={Color.BLUE_500} />
              </TouchableOpacity>
            </View>

            {MOCK_CUSTOM_FIELDS.length > 0 && (
              <SectionHeader
                title={t(Resources.PRODUCT_LINE_REGISTER_SECTION_CUSTOM_FIELDS)}
                style={styles.laterSection}
              />
            )}
            {MOCK_CUSTOM_FIELDS.map((field) => {
              const answer = form.answers[field.chave] ?? '';
              return (
                <View key={field.chave}>
                  <OptionsDropdown
                    label={field.rotulo}
                    options={getOptionsForField(field)}
                    selected={answer}
                    onSelect={(value) => form.setAnswer(field.chave, value)}
                  />
                  {answer === OTHER_OPTION_VALUE && (
                    <InputField
                      label={field.rotulo}
                      value={form.otherTexts[field.chave] ?? ''}
                      onChangeText={(text) => form.setOtherText(field.chave, text)}
                      style={styles.field}
                    />
                  )}
                </View>
              );
            })}
          </keyboardAware.ScrollView>
          <View style={styles.footer}>
            <Button label={t(Resources.PRODUCT_LINE_REGISTER_BUTTON_SAVE)} />
          </View>
        </SafeAreaView>
      </keyboardAware.Provider>
    </ThemeProvider>
  );
}
