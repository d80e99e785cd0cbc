import { useEffect, useState } from 'react';
import { ValidationProblems } from '@/image_recognition/state/enums/modules';

interface Job {
  jobPk: string;
  photos: string[];
  status: 'NEW' | 'PROCESSING' | 'AUTO_IGNORED';
  problems: string[];
}

const TROUBLES = {
  'Service answers': {},
  'Service is slow': { all: 5_000 },
  'Service fails': { all: 'error' },
  'Service is silent': { all: 'silence' },
  'Connection breaks': { all: 'request lost' },
};

const POLL_MS = 2_000;
/** The newest ones. */
const JOBS_SHOWN = 12;

/** Plays the recognition service by hand: how it answers, and what it thinks of each module. */
export function RecognitionPanel() {
  const [jobs, setJobs] = useState<Job[]>([]);
  const [isOpen, setIsOpen] = useState(false);

  const judge = async (verdict: object) => setJobs(await post('/recognition/verdicts', verdict));

  useEffect(() => {
    if (!isOpen) return;
    const read = async () => {
      const answer = await fetch(`http://${window.mirvoServers}/recognition`).catch(() => null);
      if (answer) setJobs(((await answer.json()) as { jobs: Job[] }).jobs);
    };
    void read();
    const timer = setInterval(read, POLL_MS);
    return () => clearInterval(timer);
  }, [isOpen]);

  const latestJobs = jobs.slice(-JOBS_SHOWN).reverse();
  return (
    <details onToggle={({ currentTarget }) => setIsOpen(currentTarget.open)}>
      <summary>Recognition service</summary>
      <div className="row">
        <select
          aria-label="How the recognition service answers"
          onChange={({ target }) =>
            post('/recognition', TROUBLES[target.value as keyof typeof TROUBLES])
          }
        >
          {Object.keys(TROUBLES).map((name) => (
            <option key={name}>{name}</option>
          ))}
        </select>
        <select
          aria-label="Who judges the photos"
          onChange={({ target }) => judge({ byHand: target.value === 'by hand' })}
        >
          <option value="itself">All photos are good</option>
          <option value="by hand">I judge each module</option>
        </select>
      </div>
      <ol className="jobs" aria-label="Photographed modules">
        {latestJobs.map(({ jobPk, photos, status, problems }) => (
          <li key={jobPk} className="row">
            <img src={photos[0]} alt="" />
            <select
              aria-label="Verdict"
              value={status === 'NEW' ? '' : (problems[0] ?? 'GOOD')}
              onChange={({ target: { value } }) =>
                judge({ jobPk, problems: value === 'GOOD' ? [] : [value] })
              }
            >
              <option value="" disabled>
                Waits for a verdict
              </option>
              <option>GOOD</option>
              {Object.keys(ValidationProblems).map((problem) => (
                <option key={problem}>{problem}</option>
              ))}
            </select>
          </li>
        ))}
      </ol>
    </details>
  );
}

async function post(path: string, body: object) {
  const address = `http://${window.mirvoServers}${path}`;
  const answer = await fetch(address, { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
}
