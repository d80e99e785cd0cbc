import { ActivityIndicator } from 'react-native';
import Animated from 'react-native-reanimated';
import { ICON_SIZE, type CardType } from '@/image_recognition/validation/card/footer/CardType';
import { useAnimation } from '@/image_recognition/validation/card/footer/useAnimation';
import {
  CheckCircleOutline,
  CloudSlash,
  ExclamationCircle,
  SignalCellularIcon,
  Upload,
} from '@/ui/icons/IconsIndex';

const icons = {
  NOT_PROCESSED: SignalCellularIcon,
  APPROVED: CheckCircleOutline,
  REJECTED: ExclamationCircle,
  UPLOAD_ERROR: ExclamationCircle,
  NO_CONNECTION: CloudSlash,
};

interface BaseCardIconProps {
  cardType: CardType;
  color: string;
}

export function BaseCardIcon({ cardType, color }: BaseCardIconProps) {
  if (cardType === 'PROCESSING') return <ActivityIndicator size={ICON_SIZE} color={color} />;
  if (cardType === 'UPLOADING') return <BobbingUpload color={color} />;
  const Icon = icons[cardType];
  return <Icon width={ICON_SIZE} height={ICON_SIZE} color={color} />;
}

function BobbingUpload({ color }: { color: string }) {
  const style = useAnimation();
  return (
    <Animated.View style={style}>
      <Upload width={ICON_SIZE} height={ICON_SIZE} color={color} />
    </Animated.View>
  );
}
