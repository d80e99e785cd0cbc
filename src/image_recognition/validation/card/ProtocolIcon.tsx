import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { drawIcon } from '@/ui/icons/drawIcon';
import { ProtocolFreezerIcon, ProtocolInsufficientDistanceIcon } from '@/ui/icons/IconsIndex';

/** The icon for a module that fits into one photo. */
const ProtocolWithDistance = drawIcon({
  box: [12, 18],
  size: [20, 20],
  lineWidth: 1.2,
  lines: ['M1 3A2 2 0 0 1 3 1L9 1A2 2 0 0 1 11 3L11 15A2 2 0 0 1 9 17L3 17A2 2 0 0 1 1 15Z'],
});

const icons = {
  [PhotoMode.SUFFICIENT]: ProtocolWithDistance,
  [PhotoMode.INSUFFICIENT]: ProtocolInsufficientDistanceIcon,
  [PhotoMode.HORIZONTAL]: ProtocolFreezerIcon,
};

/** Shows in which way a module was photographed. */
export function ProtocolIcon({ protocolType }: { protocolType: PhotoMode }) {
  const Icon = icons[protocolType] ?? ProtocolWithDistance;
  return <Icon />;
}
