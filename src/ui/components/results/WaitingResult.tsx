import { Result, type ResultProps } from '@/ui/components/results/Result';

export function WaitingResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="waiting" />;
}
