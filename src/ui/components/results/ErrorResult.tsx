import { Result, type ResultProps } from '@/ui/components/results/Result';

export function ErrorResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="error" />;
}
