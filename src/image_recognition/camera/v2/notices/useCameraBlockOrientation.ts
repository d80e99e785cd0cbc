import { useFreezerProtocol } from '@/image_recognition/camera/protocols/useFreezerProtocol';
import { useInsufficientProtocol } from '@/image_recognition/camera/protocols/useInsufficientProtocol';
import { BlockOrientationType } from '@/image_recognition/camera/v2/notices/BlockOrientationType';

interface BlockOrientation {
  showBlockOrientation: boolean;
  hasCorrectOrientation: boolean;
  type?: BlockOrientationType;
}

export function useCameraBlockOrientation(): BlockOrientation {
  const freezer = useFreezerProtocol();
  const stitching = useInsufficientProtocol();

  if (freezer.isProtocolActive) {
    const { showBlockOrientation, hasCorrectOrientation } = freezer;
    return { showBlockOrientation, hasCorrectOrientation, type: BlockOrientationType.FREEZER };
  }
  if (stitching.isProtocolActive) {
    const { showBlockOrientation, hasCorrectOrientation } = stitching;
    return { showBlockOrientation, hasCorrectOrientation, type: BlockOrientationType.INSUFFICIENT };
  }
  return { showBlockOrientation: false, hasCorrectOrientation: false };
}
