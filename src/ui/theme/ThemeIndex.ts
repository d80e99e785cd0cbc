export { Color } from '@/ui/theme/Color';
export { ZIndex } from '@/ui/theme/ZIndex';
