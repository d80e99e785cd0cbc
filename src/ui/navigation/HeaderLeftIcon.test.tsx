import { render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';
import { ArrowBackIcon, ChevronLeft } from '@/ui/icons/drawings/arrows';

it.each<[BrowserPhone['os'], string, typeof ChevronLeft, number | undefined]>([
  ['android', '34', ArrowBackIcon, undefined],
  ['ios', '25.1', ChevronLeft, undefined],
  ['ios', '26.0.1', ChevronLeft, 8],
])('on %s %s', (os, osVersion, icon, marginLeft) => {
  changeBrowserPhone({ os, osVersion });
  render(<HeaderLeftIcon onPress={jest.fn()} />);

  expect(screen.UNSAFE_getByType(icon)).toBeTruthy();
  const touchable = screen.getByTestId('header-left-icon');
  expect(touchable.props.hitSlop).toBe(20);
  expect(touchable).toHaveStyle({ marginLeft });
});
