export interface CameraModalContentProps {
  onConfirm: () => void;
  onCancel: () => void;
}
