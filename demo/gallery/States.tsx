import Result, {
  DefaultResult,
  ErrorResult,
  InfoResult,
  SuccessResult,
  WaitingResult,
  WarningResult,
} from '@/ui/components/results/ResultsIndex';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { FetchError } from '@/ui/screenStates/FetchError';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { NoConnectionState } from '@/ui/screenStates/NoConnectionState';
import { Sample } from './Sample';
import { Section } from './Section';

const results = {
  Result,
  DefaultResult,
  InfoResult,
  SuccessResult,
  WarningResult,
  ErrorResult,
  WaitingResult,
};

export function States() {
  return (
    <>
      <Section title="Screen states">
        <Sample name="LoadingState">
          <LoadingState showFullPage={false} />
        </Sample>
        <Sample name="EmptyState">
          <EmptyState />
        </Sample>
        <Sample name="ErrorState">
          <ErrorState />
        </Sample>
        <Sample name="NoConnectionState">
          <NoConnectionState />
        </Sample>
        <Sample name="FetchError">
          <FetchError onRetry={() => {}} />
        </Sample>
      </Section>
      <Section title="Results">
        {Object.entries(results).map(([name, Panel]) => (
          <Sample key={name} name={name}>
            <Panel title="The title" description="What happened, and what to do next" />
          </Sample>
        ))}
      </Section>
    </>
  );
}
