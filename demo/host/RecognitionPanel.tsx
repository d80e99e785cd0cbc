import { useEffect, useState } from 'react';
import { ValidationProblems } from '@/image_recognition/state/enums/modules';
import { currentSurveyPk } from '@/image_recognition/state/signals/sessionSignals';
import { Choice } from './Choice';

interface Job {
  jobPk: string;
  surveyPk: string;
  photos: string[];
  status: 'NEW' | 'PROCESSING' | 'AUTO_IGNORED';
  problems: string[];
}

interface Service {
  jobs: Job[];
  /** The troubles that requests meet, by operation or for all. */
  troubles: { all?: string | number };
  byHand: boolean;
}

const ANSWERS = {
  undefined: 'At once',
  5000: 'Slowly',
  error: 'With errors',
  silence: 'Never',
  'request lost': 'Connection breaks',
};
const JUDGES = { false: 'All are good', true: 'I judge each' };
const VERDICTS = {
  GOOD: 'GOOD',
  ...Object.fromEntries(Object.keys(ValidationProblems).map((problem) => [problem, problem])),
};

const POLL_MS = 2_000;

/** Controls the recognition service by hand: how it answers and how it judges each photo. */
export function RecognitionPanel() {
  const [service, setService] = useState<Service>({ jobs: [], troubles: {}, byHand: false });
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    const read = async () => {
      const answer = await askService('').catch(() => null);
      if (answer) setService(answer);
    };
    void read();
    const timer = setInterval(read, POLL_MS);
    return () => clearInterval(timer);
  }, [isOpen]);

  const tell = async (path: string, body: object) => {
    await askService(path, { method: 'POST', body: JSON.stringify(body) });
    setService(await askService(''));
  };
  const setTrouble = (trouble: string) =>
    tell('', trouble === 'undefined' ? {} : { all: Number(trouble) || trouble });

  const { troubles, byHand } = service;
  const jobs = service.jobs.filter(({ surveyPk }) => surveyPk === currentSurveyPk.get());
  return (
    <details onToggle={({ currentTarget }) => setIsOpen(currentTarget.open)}>
      <summary>Recognition service</summary>
      <div className="choices">
        <Choice
          label="Answers"
          options={ANSWERS}
          value={String(troubles.all)}
          onChange={setTrouble}
        />
        <Choice
          label="Photos"
          options={JUDGES}
          value={String(byHand)}
          onChange={(value) => tell('/verdicts', { byHand: value === 'true' })}
        />
      </div>
      {jobs.length === 0 && <p>The photos of the open survey will be listed here.</p>}
      <ol className="jobs" aria-label="Photographed modules">
        {jobs.map(({ jobPk, photos, status, problems }, index) => (
          <li key={jobPk} className="row">
            <img src={photos[0]} alt="" />
            <Choice
              label={`Photo ${index + 1}`}
              options={status === 'NEW' ? { '': 'Waits for a verdict', ...VERDICTS } : VERDICTS}
              value={status === 'NEW' ? '' : (problems[0] ?? 'GOOD')}
              onChange={(verdict) =>
                tell('/verdicts', { jobPk, problems: verdict === 'GOOD' ? [] : [verdict] })
              }
            />
          </li>
        ))}
      </ol>
    </details>
  );
}

async function askService(path: string, request?: RequestInit): Promise<Service> {
  const answer = await fetch(`http://${window.mirvoServers}/recognition${path}`, request);
  return (await answer.json()) as Service;
}
