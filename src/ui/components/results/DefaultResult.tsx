import { Result, type ResultProps } from '@/ui/components/results/Result';

export function DefaultResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="default" />;
}
