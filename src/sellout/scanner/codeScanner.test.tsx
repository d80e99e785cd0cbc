import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Modal, Vibration } from 'react-native';
import '@/i18n/i18n';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { camera } from '@/platform/camera/camera';
import type { CameraPermission } from '@/platform/camera/CameraSource';
import { CodeReaderView } from '@/platform/camera/CodeReaderView';
import { CodeScanner } from '@/sellout/scanner/CodeScanner';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const code = { type: 'ean-13', value: '7891000100103' } as const;
const onScanned = jest.fn();
const isOpen = () => screen.UNSAFE_getByType(Modal).props.visible;

const allowCamera = (cameraPermission: CameraPermission) =>
  act(() => changeBrowserPhone({ cameraPermission }));

async function open() {
  fireEvent.press(screen.getByTestId('code-scanner-button'));
  await act(async () => {});
}

beforeEach(() => {
  jest.spyOn(Vibration, 'vibrate').mockImplementation(() => {});
  render(
    <ThemeProvider initialScheme="light">
      <CodeScanner onScanned={onScanned} />
    </ThemeProvider>,
  );
});
afterEach(() => {
  jest.restoreAllMocks();
  onScanned.mockReset();
  allowCamera('granted');
});

test('three pictures of one code are one scan; reopened, it reads again', async () => {
  await open();
  const { onCodesRead } = screen.UNSAFE_getByType(CodeReaderView).props;
  act(() => {
    for (let picture = 0; picture < 3; picture++) onCodesRead([code, { ...code, value: '1' }]);
  });
  expect(onScanned.mock.calls).toEqual([[code]]);
  expect(Vibration.vibrate).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);

  await open();
  act(() => screen.UNSAFE_getByType(CodeReaderView).props.onCodesRead([code]));
  expect(onScanned).toHaveBeenCalledTimes(2);
});

test('a refused permission is granted in the settings, and counts on the way back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const openSettings = jest.spyOn(camera, 'openSettings');
  screen.unmount();
  allowCamera('denied');
  render(
    <ThemeProvider initialScheme="light">
      <CodeScanner onScanned={onScanned} />
    </ThemeProvider>,
  );
  await open();
  await act(async () => fireEvent.press(screen.getByText('Grant permission')));
  expect(openSettings).toHaveBeenCalledTimes(1);

  allowCamera('granted');
  act(() => listen.mock.calls.forEach(([, handle]) => handle('active')));
  expect(screen.UNSAFE_getByType(CodeReaderView).props.isActive).toBe(true);
});
