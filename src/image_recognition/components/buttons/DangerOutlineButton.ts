import { createButton } from '@/image_recognition/components/buttons/createButton';
import { Color } from '@/ui/theme/Color';

export const DangerOutlineButton = createButton('dangerOutline', {
  container: { borderColor: Color.RED_800, backgroundColor: Color.TRANSPARENT },
  text: { color: Color.RED_800 },
  disabled: { opacity: 0.5, borderColor: Color.RED_700, color: Color.RED_700 },
});
