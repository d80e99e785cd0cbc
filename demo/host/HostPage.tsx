import { useLayoutEffect, useRef } from 'react';
import { CallList } from './CallList';
import './HostPage.css';
import { OpenList } from './OpenList';
import { PhoneAlert } from './PhoneAlert';
import { PhoneInHand } from './PhoneInHand';
import { PhoneSettings } from './PhoneSettings';
import { RecognitionPanel } from './RecognitionPanel';
import { SurveyPage } from './SurveyPage';
import { closeScreen, goBack, switchOn, usePhone } from './usePhone';

export function HostPage() {
  const { os, open, title, problem } = usePhone();
  const glass = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => switchOn(glass.current!), []);
  // Image recognition draws its title bars itself, and has none over its camera.
  const hasTitleBar = os === 'android' && title && !open?.startsWith('ImageRecognition');

  return (
    <main className={open ? 'page in-use' : 'page'}>
      <nav className="side">
        <h1>Mirvo module</h1>
        <PhoneSettings />
        <PhoneInHand />
        <RecognitionPanel />
        <OpenList />
      </nav>

      <section className={`phone ${os}`} aria-label="Phone">
        {hasTitleBar && (
          <header className="title-bar">
            <button type="button" aria-label="Back" onClick={goBack}>
              ←
            </button>
            <span>{title}</span>
          </header>
        )}
        {!open && <p className="hint">Choose a screen to open it here.</p>}
        {problem && <p className="problem">{problem}</p>}
        <div id="module" className="module" hidden={Boolean(problem)} ref={glass} />
        <SurveyPage />
        <PhoneAlert />
      </section>

      <aside className="side">
        <div className="row">
          <h2>What the module told the host</h2>
          {os === 'android' && (
            <button type="button" disabled={!open} onClick={goBack}>
              Back
            </button>
          )}
          <button type="button" disabled={!open} onClick={closeScreen}>
            Close
          </button>
        </div>
        <CallList />
      </aside>
    </main>
  );
}
