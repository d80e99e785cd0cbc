import { Result, type ResultProps } from '@/ui/components/results/Result';

export function InfoResult(props: Omit<ResultProps, 'status'>) {
  return <Result {...props} status="info" />;
}
