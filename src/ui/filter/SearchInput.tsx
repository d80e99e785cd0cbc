import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Input } from '@/ui/components/Input';
import { Search } from '@/ui/icons/IconsIndex';

interface SearchInputProps {
  onChange?: (text: string) => void;
}

export function SearchInput({ onChange }: SearchInputProps) {
  const { t } = useTranslation();
  return (
    <Input
      testID="search-input"
      Icon={<Search />}
      returnKeyType="search"
      placeholder={t(Resources.TYPE_YOUR_SEARCH)}
      onChange={onChange}
    />
  );
}
