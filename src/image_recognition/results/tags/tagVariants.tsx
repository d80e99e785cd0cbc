import { Tag, type TagProps } from '@/image_recognition/results/tags/Tag';

type VariantProps = Omit<TagProps, 'type' | 'color'>;

const createInfoTag = (color: TagProps['color']) =>
  function InfoTagVariant(props: VariantProps) {
    return <Tag {...props} type="info" color={color} disabled={false} />;
  };

const createStatusTag = (color: TagProps['color']) =>
  function StatusTagVariant(props: VariantProps) {
    return <Tag {...props} type="status" color={color} />;
  };

export const InfoTag = {
  Danger: createInfoTag('danger'),
  Warning: createInfoTag('warning'),
  Success: createInfoTag('success'),
  Informative: createInfoTag('info'),
};

export const StatusTag = {
  Danger: createStatusTag('danger'),
  Warning: createStatusTag('warning'),
  Success: createStatusTag('success'),
  Informative: createStatusTag('info'),
};
