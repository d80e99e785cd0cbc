import { Result, type ResultProps } from '@/ui/components/results/Result';

export function SuccessResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="success" />;
}
