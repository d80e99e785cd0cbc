export { Button } from '@/ui/tokens/components/Button/Button';
