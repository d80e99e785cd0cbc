export { Result as default } from '@/ui/components/results/Result';
export { DefaultResult } from '@/ui/components/results/DefaultResult';
export { ErrorResult } from '@/ui/components/results/ErrorResult';
export { InfoResult } from '@/ui/components/results/InfoResult';
export { SuccessResult } from '@/ui/components/results/SuccessResult';
export { WaitingResult } from '@/ui/components/results/WaitingResult';
export { WarningResult } from '@/ui/components/results/WarningResult';
