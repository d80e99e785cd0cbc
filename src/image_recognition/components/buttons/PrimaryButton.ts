import { createButton } from '@/image_recognition/components/buttons/createButton';
import { Color } from '@/ui/theme/Color';

export const PrimaryButton = createButton('primary', {
  container: { borderColor: Color.BLACK, backgroundColor: Color.BLACK },
  text: { color: Color.WHITE },
  disabled: { borderColor: Color.GRAY_600, backgroundColor: Color.GRAY_600 },
});
