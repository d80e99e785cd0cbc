import { host } from './installHost';
import { openables } from './openables';
import { openTask } from './openTask';
import { closeHostScreen, usePhone } from './usePhone';

/** A screen of the host itself, which covers the module. */
export function HostScreen() {
  const content = usePhone((phone) => phone.hostScreen);
  if (!content) return null;

  const { title, text, survey, links = [] } = content;
  const answer = () => {
    host.answerSurvey(survey!);
    closeHostScreen();
  };
  return (
    <section className="over-glass host-screen" aria-labelledby="host-screen-title">
      <h2 id="host-screen-title">{title}</h2>
      <p>{text}</p>
      {links.map((name) => (
        <button key={name} type="button" className="task" onClick={() => openTask(name)}>
          {openables.find((openable) => openable.name === name)?.title}
        </button>
      ))}
      <footer>
        <button type="button" onClick={closeHostScreen}>
          Back
        </button>
        {survey !== undefined && (
          <button type="button" onClick={answer}>
            Answer
          </button>
        )}
      </footer>
    </section>
  );
}
