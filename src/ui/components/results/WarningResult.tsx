import { Result, type ResultProps } from '@/ui/components/results/Result';

export function WarningResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="warning" />;
}
