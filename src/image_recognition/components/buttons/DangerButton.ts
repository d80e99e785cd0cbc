import { createButton } from '@/image_recognition/components/buttons/createButton';
import { Color } from '@/ui/theme/Color';

export const DangerButton = createButton('danger', {
  container: { borderColor: Color.RED_600, backgroundColor: Color.RED_600 },
  text: { color: Color.WHITE },
  disabled: { opacity: 0.5, color: Color.WHITE },
});
