export {
  Result as default,
  DefaultResult,
  ErrorResult,
  InfoResult,
  SuccessResult,
  WaitingResult,
  WarningResult,
} from '@/ui/components/results/Result';
