import { createButton } from '@/image_recognition/components/buttons/createButton';
import { Color } from '@/ui/theme/Color';

export const SecondaryButton = createButton('secondary', {
  container: { borderColor: Color.SMOKE_WHITE, backgroundColor: Color.SMOKE_WHITE },
  text: { color: Color.GRAY_900 },
  disabled: { opacity: 0.5, borderColor: Color.GRAY_SOFT, backgroundColor: Color.GRAY_SOFT },
});
